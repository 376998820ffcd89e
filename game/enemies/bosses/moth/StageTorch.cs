/// Struck, it throws a ring of light that wipes away what isn't real.
public class StageTorch : Behaviour
{
    public Doubles doubles;
    public string ring = "";
    public float rests = 1;                                     // seconds

    float readyAt;                                              // game time

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer != Layers.PlayerFightCollider || Clock.Now < readyAt) return;
        readyAt = Clock.Now + rests;
        FxSpawner.SpawnFx(ring, Transform.Position, null);
        if (doubles != null) doubles.Shine();
    }
}
