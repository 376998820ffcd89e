using static Bot;
using static Thumbs;

/// A player who decides by what he sees of a boss.
public abstract class Watcher(Bot player)
{
    protected readonly Bot bot = player;

    protected static AI2DController He => Scenes.FindFirst<BossFight>().Boss as AI2DController;

    /// His pose, and for how many seconds he has had it.
    protected static (string pose, float time) Seen => He.IsDead ? ("", 0) : (He.GetCurrentAnimName(), He.Animator.State().NormalizedTime * He.Animator.State().Length);

    protected float To(Component who) => Of(who).X - bot.Place.X;
    protected static Buttons Toward(float way) => way > 0 ? Buttons.Right : Buttons.Left;

    public abstract Steps Choose();

    /// Until he is beaten, or the player is.
    public Steps Answer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || He == null ? [Buttons.None] : Choose()) yield return held;
    }
}
