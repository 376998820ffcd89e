/// What players chose in the options.
// later: the other options.
public class OptionsSaveValues
{
    public bool vibration = true;
    public bool autoCombo;                  // a held button strikes on
}
