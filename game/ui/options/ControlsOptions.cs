/// The page for how strongly players feel a blow: rumbling pads and a shaking screen.
public class ControlsOptions : OptionMenu
{
    public Toggle vibrationToggle;
    public Slider shakeSlider;

    public override void OnEnabled()
    {
        if (vibrationToggle != null) vibrationToggle.IsChecked = Options.vibration;
        if (shakeSlider != null) shakeSlider.Normalized = GameOption.CameraShake;
    }

    public override void ApplyAllChanges()
    {
        if (vibrationToggle != null && Options is { } options) options.vibration = vibrationToggle.IsChecked;
        if (shakeSlider != null) GameOption.CameraShake = shakeSlider.Normalized;
    }
}
