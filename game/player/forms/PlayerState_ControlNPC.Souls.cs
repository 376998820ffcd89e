// Small lights fly ahead of the hero into the enemy that he takes over.
public partial class PlayerState_ControlNPC
{
    public class SoulToInstantiate
    {
        public float delay;                                     // seconds after the leap
        public string soulToInstantiate = "";                   // the light's effect; the first three lights in the list get the game's own effects instead

        [NotStored] public bool done;
    }

    public SoulToInstantiate[] soulToInstantiate = [];

    static readonly Vector3 noOffset = new(0.001f, 0, 0);       // not quite zero, because zero means the target's middle

    public override List<string> FxReferences => soulToInstantiate.Select(soul => soul.soulToInstantiate).ToList();

    void SetSoulEffects()
    {
        var names = GlobalFxReferences.Current;
        string[] own = [names.controlNPCSoul1, names.controlNPCSoul2, names.controlNPCSoul3];
        for (int i = 0; i < soulToInstantiate.Length && i < own.Length; i++) soulToInstantiate[i].soulToInstantiate = own[i];
    }

    void SendSouls()
    {
        foreach (var soul in soulToInstantiate) soul.done = false;
        if (soulToInstantiate.Length > 0) controller.Run(InstantiateSouls());
    }

    IEnumerator<Wait> InstantiateSouls()
    {
        for (float time = 0; Array.Exists(soulToInstantiate, static soul => !soul.done);)
        {
            time += Clock.Delta;
            foreach (var soul in soulToInstantiate)
            {
                if (soul.done || soul.delay >= time) continue;
                soul.done = true;
                FxSpawner.SpawnFx(soul.soulToInstantiate, controller.GetCenterPosition(), AimSoul);
            }
            yield return Wait.NextFrame;
        }
    }

    void AimSoul(SceneObject light)
    {
        if (light == null || target == null || !light.Get<GoToTargetObject>().Is(out var way)) return;
        way.target = target.Transform;
        way.globalTargetOffset = target.Ai2DController is { controlTargetUseVisualOffset: true } ? target.VisualCenterOffset.WithZ(0) : noOffset;
    }
}
