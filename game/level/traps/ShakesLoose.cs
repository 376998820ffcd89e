/// The part of a `SnatchingShadow`'s tongs that sticks in the floor. Each blow against it shakes something loose.
public class ShakesLoose : Behaviour
{
    const float FxHeight = 5, HitCooldown = 0.25f;  // units over the floor, seconds between two blows that count

    [Needed] public SnatchingShadow shadow;
    [FxName] public string fx = "";

    float lastHit = float.NegativeInfinity;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer != Layers.PlayerFightCollider || Clock.Now - lastHit < HitCooldown) return;
        lastHit = Clock.Now;
        FxSpawner.SpawnFx(fx, Transform.Position + new Vector3(0, FxHeight, 0), null);
        shadow.DropLoot(Transform.Position.Flat() + new Vector2(0, FxHeight));
    }
}
