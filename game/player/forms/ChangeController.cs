/// Announces that a hero has taken a form, or has changed back. The player now steers the body `to` instead of `from`.
public class ChangeController
{
    public PlayerControllerCustom from, to;
}
