namespace Brondelix.Content.Puppets;

// Actions that only one hero has, at places that levels make for them.
public partial class HeroAnimator
{
    void AddPlaceActions()
    {
        if (motions.Has("SpecificAction")) ReturnsToMovement(State("SpecificAction", "Action"), from: 1);
        if (!motions.Has("SwallowAim")) return;
        State("SwallowAim");
        ReturnsToMovement(State("SwallowThrow"), from: 1);
    }
}
