/// The base of every character.
public partial class Custom2DController : CustomBehavior          // later: everything but its input
{
    public InputHandler inputHandler;

    /// Whoever steers it; none for one that the computer plays.
    public InputPlayer PlayerInput { get; set; }
}
