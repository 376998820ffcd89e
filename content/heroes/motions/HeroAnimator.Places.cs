namespace Brondelix.Content.Puppets;

// Actions that only one hero has, at places that levels make for them.
public partial class HeroAnimator
{
    void AtHisPlaces()
    {
        if (motions.Has("SpecificAction")) GoesOn(State("SpecificAction", "Action"), from: 1);
        if (!motions.Has("SwallowAim")) return;
        State("SwallowAim");
        GoesOn(State("SwallowThrow"), from: 1);
    }
}
