/// Steps through the speeds of the game.
public class ChangeGameSpeedButton : Behaviour
{
    public Text textToUpdate;

    public void ChangeGameSpeed()
    {
        TimeManager.ChangeNormalTimeScale();
        if (textToUpdate != null) textToUpdate.text = "TimeScale: " + TimeManager.CurrentTimeScale;
    }
}
