using Tavik.Visual;

namespace Brondelix.Content;

// Components that change a mesh built from a drawing, or let effects rest while nobody sees them.
public sealed partial class Toolshed
{
    Action[] LookStations => [Repainted, RestingJets];

    /// Four signs: a plain one, a red one, one that lies farther back, and one that stays in its place but is drawn as if it were farther back.
    /// So the pot behind the last sign covers that sign.
    void Repainted()
    {
        const string art = "orchard/things/sign";
        float x = Station(76, "Repainted", "the first is plain") + 12;
        SceneObject Sign(float at) => GroundBands.AddMesh<MeshCreator_ProceduralGrid>(At("Sign", at, 3, 0.3f), art, grid => grid.sprite = Drawings.Art(art));
        Sign(x);
        var painted = Sign(x + 14).With<VertexColorModifierV2>(v => (v.mb, v.color) = (v.Get<MeshBuilderV3>(), Color.Hex("#ffb0c8"))).Get<MeshBuilderV3>();
        for (int build = 0; build < 2; build++) painted.CompleteBuildMesh(false);       // the first build only takes note of the colour
        Sign(x + 28).With<MeshOrderingTweak>(m => m.z = 12);
        Sign(x + 42).With<MeshZhack>(m => m.z = 1);
        foreach (float behind in new[] { x, x + 42 }) Drawn("Pot behind", behind, 7, "grabs/pot");
    }

    /// Off screen, the first fountain freezes, and the second stops.
    /// The third runs on: only `DebugParameters.SimplerScenes` switches it off.
    void RestingJets()
    {
        float x = Station(56, "Resting jets", "only while seen") + 12;
        var paused = Fountain(x).Get<ParticleSystem>();
        paused.Object.With<CustomParticleCulling>(c => c.target = paused);
        var stopped = Fountain(x + 12).Get<ParticleSystem>();
        At("Watch", x + 12).With<UpdateOnVisibleComponents>(u => (u.getAllRenderer, u.particuleSystems) = (false, [stopped]));
        var spared = Fountain(x + 24);
        spared.Transform.SetParent(At("Spared", x + 24, 0, 0.5f).With<FXActivator>().Transform);
    }
}
