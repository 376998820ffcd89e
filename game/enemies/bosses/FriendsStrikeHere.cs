/// Makes friends played by the computer strike at this place while a foe's clip shows that he can be hurt.
public class FriendsStrikeHere : Behaviour
{
    [Needed] public AI2DController body;
    [Needed] public SceneObject zone;
    public string[] vulnerableStates = [];

    public override void OnFrame()
    {
        var shown = body.Animator.State();
        zone.Active = !body.IsDead && Array.Exists(vulnerableStates, shown.IsName);
    }
}
