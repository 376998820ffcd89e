namespace Tavik.Visual;

/// Makes some vertices of a mesh darker and some brighter. The same seed always chooses the same ones.
public class ColorNoiseModifier : Behaviour, IMeshModifer
{
    public bool enableModifier = true;
    public float min = 0.5f, max = 2;               // factors for the brightness
    public MeshBuilderV3 mb;
    public int seed;

    public int priority => 90;

    public bool HasModifications() => false;

    public void ChangeSeed()
    {
        seed = Dice.Shared.Int(int.MinValue, int.MaxValue);
        if (mb == null) mb = Get<MeshBuilderV3>();
        if (mb != null) mb.CompleteBuildMesh(false);
        else TavikDebug.DebugLogWarning("Color Noise Modifier : no MeshBuilder in " + Name, this);
    }

    // Uses its own dice, so that it doesn't change other random events in the game.
    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        if (!enableModifier) return;
        var dice = new Dice(seed);
        mesh.colors = Array.ConvertAll(mesh.colors, color => (color * dice.Float(min, max)).WithAlpha(color.A));
    }
}
