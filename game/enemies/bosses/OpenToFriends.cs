/// Friends whom the computer plays come and strike here, as long as somebody shows that he can be struck.
public class OpenToFriends : Behaviour
{
    [Needed] public AI2DController body;
    [Needed] public SceneObject zone;
    public string[] whileShown = [];

    public override void OnFrame()
    {
        var shown = body.Animator.State();
        zone.Active = !body.IsDead && Array.Exists(whileShown, shown.IsName);
    }
}
