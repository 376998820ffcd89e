using static Bot;
using static Thumbs;

/// A player who fights a boss by watching his poses.
public abstract class Watcher(Bot player)
{
    protected readonly Bot bot = player;

    protected static AI2DController Boss => Scenes.FindFirst<BossFight>().Boss as AI2DController;

    /// The boss's pose, and the seconds since he took it.
    protected static (string pose, float time) CurrentPose => Boss.IsDead ? ("", 0) : (Boss.GetCurrentAnimName(), Boss.Animator.State().NormalizedTime * Boss.Animator.State().Length);

    protected float To(Component who) => PlaceOf(who).X - bot.Place.X;
    protected static Buttons Toward(float way) => way > 0 ? Buttons.Right : Buttons.Left;

    public abstract Steps Choose();

    /// Plays until the fight is over.
    public Steps Answer(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in bot.Hero == null || Boss == null ? [Buttons.None] : Choose()) yield return held;
    }
}
