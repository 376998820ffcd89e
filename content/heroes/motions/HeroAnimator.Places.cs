namespace Brondelix.Content.Puppets;

// What only one hero does, where a level has a place for it.
public partial class HeroAnimator
{
    void AtHisPlaces()
    {
        if (skeleton.FindClip("SpecificAction") != null) GoesOn(State("SpecificAction", "Action"), from: 1);
        if (skeleton.FindClip("SwallowAim") == null) return;
        State("SwallowAim");
        GoesOn(State("SwallowThrow"), from: 1);
    }
}
