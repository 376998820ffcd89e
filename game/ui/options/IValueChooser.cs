/// Two arrows that step through values.
public interface IValueChooser
{
    void SetPreviousValue();
    void SetNextValue();
}
