/// The base of the choosers for numbers and texts: a list, a place in it, and an arrow on each side.
public abstract class Chooser<T> : Behaviour, IValueChooser
{
    const string ArrowState = "ArrowMovingSelectionV2";

    public bool cyclingArray = true;        // after the last value comes the first
    public List<T> allPossibleValues = new();
    public int currentIndex;
    public T currentValue;
    public Text textHandler;
    public Animator leftArrow, rightArrow;

    /// Returns the value that an empty list is filled with.
    protected abstract T ValueForEmptyList();

    public abstract void UpdateDisplay();

    public override void OnEnabled() => ArraySizeCheck();

    public T GetCurrentValue() => currentValue;

    public void SetNextValue() => Step(1, rightArrow);
    public void SetPreviousValue() => Step(-1, leftArrow);

    public void ArraySizeCheck()
    {
        if (allPossibleValues is not { Count: > 0 }) allPossibleValues = [ValueForEmptyList()];
    }

    void Step(int by, Animator arrow)
    {
        ArraySizeCheck();
        int count = allPossibleValues.Count, next = currentIndex + by;
        Select(!cyclingArray ? Math.Clamp(next, 0, count - 1) : next < 0 ? count - 1 : next >= count ? 0 : next);
        Audio.Fire(GlobalGameParam.singleton.menu_switchOptionSoundEvent);
        if (arrow != null) arrow.Play(ArrowState);
    }

    protected void Select(int index)
    {
        (currentIndex, currentValue) = (index, allPossibleValues[index]);
        UpdateDisplay();
    }
}
