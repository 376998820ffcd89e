/// While its slider is selected, the first player's stick moves it smoothly.
public class JoystickSlider : Behaviour
{
    public float moveSpeed = 0.1f;          // change of the slider's value in each frame, with the stick pushed all the way

    Slider mySlider;

    public override void OnWake() => mySlider = Get<Slider>();

    public override void OnFrame()
    {
        if (mySlider != null && mySlider.IsSelected) mySlider.Value += Input.Players[0].Axis(ActionId.Move_Horizontal) * moveSpeed;
    }
}
