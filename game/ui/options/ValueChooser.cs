/// Steps through numbers.
public class ValueChooser : Chooser<float>
{
    public bool showAsTime;                 // seconds, shown as 01:15

    /// Chooses the nearest value; of two that are equally near, the first.
    public void SetClosestValueIndex(float value)
    {
        ArraySizeCheck();
        Select(allPossibleValues.IndexOf(allPossibleValues.MinBy(each => MathF.Abs(each - value))));
    }

    public override void UpdateDisplay()
    {
        if (textHandler != null) textHandler.text = showAsTime ? $"{(int)(currentValue / 60):D2}:{(int)(currentValue % 60):D2}" : currentValue.ToString();
    }

    protected override float ValueForEmptyList()
    {
        TavikDebug.Assert(false, "empty array in ValueChooser on " + Object.Name, TavikDebug.TypeOfAssert.PauseEditor);
        return 0;
    }
}
