namespace Brondelix.Content.Puppets;

// Actions that only one hero has, at places that levels make for them.
public partial class HeroAnimator
{
    void AddActionsAtStatues()
    {
        if (motions.Has("SpecificAction")) AddReturnToMovement(State("SpecificAction", "Action"), from: 1);
        if (!motions.Has("SwallowAim")) return;
        State("SwallowAim");
        AddReturnToMovement(State("SwallowThrow"), from: 1);
    }
}
