/// A part of a level that can tell the content builder about mistakes in its settings.
public interface IChecked
{
    IEnumerable<Mistake> SetupMistakes();
}

/// `Problem` continues after the field's name and says what to do: "is 5, but the list holds 3: ...".
public readonly record struct Mistake(string Field, string Problem);
