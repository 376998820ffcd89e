namespace Tavik.Visual;

/// Makes some corners of a mesh darker and some brighter: always the same ones for a seed.
public class ColorNoiseModifier : Behaviour, IMeshModifer
{
    public bool enableModifier = true;
    public float min = 0.5f, max = 2;               // times as bright
    public MeshBuilderV3 mb;
    public int seed;

    public int priority => 90;

    public bool HasModifications() => false;

    public void ChangeSeed()
    {
        seed = Dice.Shared.Whole(int.MinValue, int.MaxValue);
        if (mb == null) mb = Get<MeshBuilderV3>();
        if (mb != null) mb.CompleteBuildMesh(false);
        else TavikDebug.DebugLogWarning("Color Noise Modifier : no MeshBuilder in " + Name, this);
    }

    // Dice of its own: no other chance in the game is disturbed.
    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        if (!enableModifier) return;
        var dice = new Dice(seed);
        mesh.colors = Array.ConvertAll(mesh.colors, color => (color * dice.Float(min, max)).WithAlpha(color.A));
    }
}
