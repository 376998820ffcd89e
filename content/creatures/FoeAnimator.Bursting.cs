namespace Brondelix.Content.Puppets;

// Animations of foes that burst: swelling up, bouncing, stopped by a blow, and bursting.
public partial class FoeAnimator
{
    void AddBurstStates()
    {
        if (!motions.Has("WaitingToExplose")) return;
        foreach (string state in new[] { "WaitingToExplose", "Bouncing", "Stopped", "StoppedFalling" }) State(state);
        PlayOnce(State("BouncingToIdle"));
        State("Explosion", "Death");
    }
}
