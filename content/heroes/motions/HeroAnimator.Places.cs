namespace Brondelix.Content.Puppets;

// What only one hero does, where a level has a place for it.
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
