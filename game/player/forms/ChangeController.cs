/// Tells that a player goes on in another body: of a hero, or of one of its forms.
public class ChangeController
{
    public PlayerControllerCustom from, to;
}
