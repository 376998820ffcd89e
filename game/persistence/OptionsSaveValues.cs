/// What players chose in the options.
// later: the other options.
public class OptionsSaveValues
{
    public float musicVolume = -1, SFXVolume = -1;      // decibels
    public string textLanguage = " ";       // a blank names none
    public bool vibration = true;
    public bool autoCombo;                  // a held button strikes on
}
