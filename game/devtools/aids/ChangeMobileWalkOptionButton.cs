/// A button that changes one setting for walking with a stick. Each press raises the value; after the highest comes the lowest.
/// The choice is lost when the game closes.
public class ChangeMobileWalkOptionButton : Behaviour
{
    public enum OptionType { Speed = 0, JoystickLimit = 1, DeadZone = 2 }

    const float Step = 0.05f;

    public OptionType type;
    public Text textToUpdate;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    ref float Value
    {
        get
        {
            if (type == OptionType.Speed) return ref Tuning.minimumHorizontalWalkMove;
            if (type == OptionType.JoystickLimit) return ref Tuning.minimumHorizontalStickValueToRun;
            return ref Tuning.minimumHorizontalStickValueToMove;
        }
    }

    (string label, float wrap, float least) Range => type switch
    {
        OptionType.Speed => ("Walk Speed : ", 1, 0.1f),
        OptionType.JoystickLimit => ("Walk Limit : ", 1, 0.2f),
        _ => ("Dead Zone : ", 0.45f, 0),
    };

    public override void OnStart() => UpdateText();

    public void ChangeOption()
    {
        const float Hair = 0.0001f;                             // steps add up to a little less than they should
        var (_, wrap, least) = Range;
        float next = Value + Step;
        Value = MathF.Max(least, next > wrap - Hair ? next - wrap : next);
        if (Value < Hair) Value = 0;
        UpdateText();
    }

    void UpdateText()
    {
        if (textToUpdate != null) textToUpdate.text = FormattableString.Invariant($"{Range.label}{Value:F2}");
    }
}
