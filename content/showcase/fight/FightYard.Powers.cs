/*
 * Builds four stations where heroes try their powers on dummies, a berry plate, a cold spring and
 * a haunted post. Station claims a stretch of yard and returns its x, from which a method measures
 * the rest. Except in Haunting, that x passes through AddPowerWell, which sets the jam.
 */
namespace Brondelix.Content;

// The stations of powers. Where a jar of jam stands, it fills the heroes' power gauge.
public sealed partial class FightYard
{
    void Powers()
    {
        float x = AddPowerWell(Station(80, "Powers", "I: Rasko, Yestin"));
        foreach (float ahead in new[] { 16, 23, 30 }) Put(Dummy.Make(), x + ahead);
        Put(Dummy.Make(EnemySizeType.big), x + 44);
    }

    void Humming()
    {
        float x = AddPowerWell(Station(90, "Humming", "hold I: seedlings"));
        PlateZone("Plate", x + 14, width: 4).With<BerryPlate>();
        Put(Dummy.Make().Ramming(), x + 22);
        Put(Dummy.Make().Throwing(Shots.Berry), x + 44);
    }

    void Frost()
    {
        const float Reach = 18, Grows = 0.5f;       // units that the frost reaches; seconds that it grows
        float x = AddPowerWell(Station(70, "Frost", "any power freezes"));
        Put(Dummy.Make(), x + 16);
        // The graph must be complete before the frost takes it below, and its clip finds the
        // drawing by the child's name, "Ring".
        var graph = new AnimatorGraph { Name = "Frost" };
        graph.Layer("Base")
            .State("Grow", new ObjectClip("Grow", Grows).Scale("Ring", (0, 0.1f, 0.1f, Ease.Linear), (Grows, Reach / 10, Reach / 10)), "PowerUp");
        var at = World(x + 8, 0);
        var spring = Place("Cold spring", at.X, at.Y);
        // Starts switched off, and the spring is handed its FreezePowerUp. That component comes
        // last in the chain because its setup looks up the two colliders added before it.
        var frost = new SceneObject("Frost", spring.Transform).Off().OnLayer(Layers.Aura)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1, true)).With<FreezeCollider>()
            .Child("Ring", o => o.At(0, 0, -0.25f).Drawn("powers/warm-ring", Color.Hex("#7fd4ff"))).With<Animator>(a => a.graph = graph)
            .Add<FreezePowerUp>(f => (f.freezeColliderComp, f.freezeCollider, f.maxRadius) = (f.Get<FreezeCollider>(), f.Get<CircleCollider>(), Reach));
        spring.With<ColdSpring>(s => s.frost = frost);
    }

    void Haunting()
    {
        var at = World(Station(44, "Haunting", "with a friend near") + 16, 0);
        Place("Haunted post", at.X, at.Y, 0.5f).Drawn("souls/post").With<HauntedPost>();
    }

    /// <summary>
    /// Hands x back unchanged, so that it can wrap a call of Station.
    /// </summary>
    float AddPowerWell(float x)
    {
        back.Put("things/glow", X(x + 2), Y(2), 0.8f);
        back.Put("things/jam", X(x + 2), Y(0), 0.4f).With<PowerWell>();
        return x;
    }
}
