/// A piece of a level that can tell the content builder what its designer got wrong.
public interface IChecked
{
    IEnumerable<Mistake> Mistakes();
}

/// `Problem` goes on from the field's name and says the way out: "is 5, but the list holds 3: ...".
public readonly record struct Mistake(string Field, string Problem);
