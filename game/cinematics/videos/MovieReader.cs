/// Knows the menus that a film leads back to.
public class MovieReader : Behaviour
{
    public MenuManager menuManager;
    public SceneObject multiplayerMenu;
}
