/// Warm air in which the heroes' lights swell and carry them.
public class SoulGlider : Behaviour
{
    public record struct SoulValues(RigidBody rigid, SoulReferences soulRef);

    const float SwollenRatio = 0.5f;

    public Transform target;                            // lights are pulled there while they grow; the zone's middle if left empty
    public float moveToTargetSpeed = 100;
    public float glideOutSpeedRatio = 1;                // speed at which a light shrinks after it has left the warm air, as a share of the usual speed

    readonly List<SoulValues> allSouls = new();

    static UnderworldSoulParam Tuning => UnderworldSoulParam.singleton;

    public override void OnStart()
    {
        if (target == null) target = Transform;
    }

    static RigidBody SoulBody(Collider touching) => touching.Tag == Tuning.soulTag ? touching.GetAbove<RigidBody>() : null;

    public override void OnTriggerEnter(Contact contact)
    {
        if (!SoulBody(contact.Other).Is(out var body) || !body.Get<SoulReferences>().Is(out var soul)) return;
        allSouls.Add(new(body, soul));
        soul.StopGlideFadeOut(true);
        soul.Sound(soul.sounds.onSoulStartGrowing, "Start Soul Growing");
        if (soul.glidingRatio < SwollenRatio) soul.Sound(soul.sounds.onSoulFirstStartGrowingOneShot, "Start Soul Growing One shot");
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (!SoulBody(contact.Other).Is(out var body)) return;
        for (int i = allSouls.Count - 1; i >= 0; i--)
            if (allSouls[i].rigid == body) Release(i);
    }

    // Releases all lights, because a zone that is switched off gets no exit events for them.
    public override void OnDisabled()
    {
        for (int i = allSouls.Count - 1; i >= 0; i--) Release(i);
    }

    void Release(int index)
    {
        if (allSouls[index].soulRef.Is(out var soul)) soul.OnExitGlideTrigger(glideOutSpeedRatio);
        allSouls.RemoveAt(index);
    }

    public override void OnPhysicsStep()
    {
        for (int i = allSouls.Count - 1; i >= 0; i--)
        {
            if (allSouls[i].soulRef == null) allSouls.RemoveAt(i);
            else Swell(allSouls[i].soulRef, allSouls[i].rigid);
        }
    }

    void Swell(SoulReferences soul, RigidBody body)
    {
        soul.glidingRatio = float.Min(1, soul.glidingRatio + Tuning.glideInSpeed);
        if (soul.glidingRatio < 1) body.AddForce((target.Position.Flat() - body.Position) * moveToTargetSpeed * body.Mass);
        soul.ShowSwelling();
        body.GravityScale = Blend(Tuning.baseGravity, Tuning.maxGravity, soul.glidingRatio);
    }
}
