/// Leaves its mark on every hero whom it touches.
public class MarksHeroes : Behaviour
{
    [Needed, FxName] public string markFx;          // effect that follows the hero
    public float repeatAfter = 2;                   // seconds until it can mark somebody again

    float nextTime;                                 // game time

    public override void OnEnabled() => nextTime = 0;

    public override void OnTriggerEnter(Contact contact)
    {
        if (!Enabled || contact.Other.IsTrigger || Clock.Now < nextTime || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || !character.GetIsPlayerOrControlled()) return;
        nextTime = Clock.Now + repeatAfter;
        FxSpawner.SpawnFx(markFx, character, null);
    }
}
