/// The base of every character.
public partial class Custom2DController : CustomBehavior          // later: everything but its input and its role
{
    public InputHandler inputHandler;
    public bool isPlayer, isControlled, isTransformation;

    /// Whoever steers it; none for one that the computer plays.
    public InputPlayer PlayerInput { get; set; }

    public override bool GetIsPlayer() => isPlayer;
    public override bool GetIsControlled() => isControlled;

    /// For games that mark their heroes by colour; this one doesn't.
    public void ApplyIDColor(bool forceToDefault = false) { }
}
