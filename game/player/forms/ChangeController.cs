/// Announces that a player continues in another body: that of another hero, or of another form.
public class ChangeController
{
    public PlayerControllerCustom from, to;
}
