using System.Text.Json;
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// One layer of a level's depth. Places on it are pixels, as on a screen of 1920 by 1080.
/// The farther away a plane is, the more it enlarges its things, so that players see them at the size and place that they are given.
/// The place is exact only while the camera is at the level's start: when the camera moves on, far planes slide across the screen more slowly.
/// Set `atPlay` for a plane near the characters. Its things aren't enlarged, so they stay beside the ground that they belong to.
public sealed class Plane(string name, float z, bool atPlay = false, string world = "orchard")
{
    public const float FieldOfView = 40;
    const float PixelsPerUnit = 20, Width = 1920, Height = 1080;
    const float LayerSpacing = 0.001f;      // units between one thing and the next in front of it
    const int FigureDepth = 10;             // a figure takes up as much depth as this many things, because its parts overlap

    /// The depth for things among the characters.
    public const float PlayDepth = 0.05f;

    static readonly List<Plane> inUse = new();

    /// Where the camera stands, so that a unit at z = 0 is 20 pixels wide.
    public static readonly float CameraZ = -Height / 2 / PixelsPerUnit / MathF.Tan(FieldOfView / 2 * Angles.ToRadians);

    public readonly SceneObject Root = SceneBuilding.Place(name, LevelPart.SceneryMiddle.X, LevelPart.SceneryMiddle.Y);

    readonly Material material = MakeMaterial(name);
    int count, maxThingCount, lightCount;

    static Material MakeMaterial(string name)
    {
        var material = new Material("Scenery") { Name = name };
        material.Set("_MistHeights", new Vector4(0, 1, 0, 0));
        return material;
    }

    /// Haze over everything in the plane. Between two heights on the screen, it changes from one thickness to another: 0 is none, 1 is opaque.
    public void AddMist(string color, float from, float to, float thickFrom, float thickTo)
    {
        material.Set("_Mist", Color.Hex(color));
        material.Set("_MistHeights", new Vector4(Middle.Y + ToWorld(0, from).Y, Middle.Y + ToWorld(0, to).Y, thickFrom, thickTo));
    }

    /// Lights the edges of all drawings. `right` and `down` are how many pixels wide the light is on edges that face right and down.
    /// Negative widths light the edges that face left and up.
    public void AddRimLight(string color, float strength, float right, float down)
    {
        material.Set("_Rim", Color.Hex(color).WithAlpha(strength));
        material.Set("_RimWay", new Vector4(right, -down, 0, 0));
    }

    /// The material of all drawings that have none of their own.
    public Material SharedMaterial => material;

    /// Adds the glow of something bright, which shines through the drawings or covers them.
    /// A plane can have four. Returns the name of the light's value in `SharedMaterial`.
    public string AddLight(float x, float y, float reach, string color, float strength, bool covers = false)
    {
        if (lightCount == 4) throw new InvalidOperationException($"{name} has four lights already");
        var which = "_Light" + "ABCD"[lightCount++];
        material.Set(which, new Vector4(Middle + ToWorld(x, y), ToWorld(reach), strength));
        material.Set(which + "Color", Color.Hex(color).WithAlpha(covers ? 1 : 0));
        return which;
    }

    /// Planes that the scene could do without: land far behind the characters, and leaves close to the camera.
    public static SceneObject[] OptionalArt =>
        [.. inUse.Where(static plane => plane.Root != null && plane.Root.Scene == Scenes.Active && MathF.Abs(plane.Depth) >= 20)
            .Select(static plane => plane.Root)];

    /// How many times larger a thing must be at this distance to look as large as one among the characters.
    public float DepthScale => atPlay ? 1 : (z - CameraZ) / -CameraZ;

    public Vector2 ToWorld(float x, float y) => new Vector2(x - Width / 2, Height / 2 - y) / PixelsPerUnit * DepthScale;
    public float ToWorld(float pixels) => pixels / PixelsPerUnit * DepthScale;

    Sprite Art(string art) => Drawings.Art($"{world}/{art}");

    SceneObject Next(string thing, Vector2 at, int depth = 1)
    {
        if (maxThingCount == 0) inUse.Add(this);
        var made = new SceneObject(thing, Root.Transform);
        made.Transform.LocalPosition = at.WithZ(z - LayerSpacing * count);
        maxThingCount = Math.Max(maxThingCount, count += depth);
        inUse.RemoveAll(other => other.Root == null || other.Root.Scene != Root.Scene);
        CheckStaysBehind("those who play", PlayDepth);
        foreach (var other in inUse)
        {
            CheckStaysBehind(other.Root.Name, other.Depth);
            other.CheckStaysBehind(name, z);
        }
        return made;
    }

    /// Call it before you add things that lie beside the earlier ones, not in front of them. The new things start as far back as the first ones did.
    public void RestartDepth() => count = 0;

    float Depth => z;
    Vector2 Middle => Root.Transform.Position.Flat();

    void CheckStaysBehind(string neighbour, float itsDepth)
    {
        if (z > itsDepth && z - LayerSpacing * (maxThingCount - 1) < itsDepth + LayerSpacing / 2)
            throw new InvalidOperationException($"The plane {name} at {z} reaches in front of {neighbour} at {itsDepth} with its {maxThingCount} things: move it further back, or put some of them on another plane");
    }

    /// A drawing with its pivot at this place, by default at half the size it was drawn in.
    public SceneObject Put(string art, float x, float y, float size = 0.5f, bool flip = false, float angle = 0, Material own = null, float alpha = 1)
    {
        var made = Next(art, ToWorld(x, y)).Scaled((flip ? -2 : 2) * size * DepthScale, 2 * size * DepthScale).Turned(angle);
        return made.With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial, s.color) = (Art(art), own != null ? own : material, Color.White.WithAlpha(alpha)));
    }

    /// Puts a drawing at a corner where two lines meet, and slants it to fit both: its horizontal sides run along `level`, its vertical sides along `upright`.
    /// `over` turns the drawing upside down, to hang from a ceiling.
    public void PutAtCorner(string art, float x, float y, Vector2 level, Vector2 upright, float size = 0.5f, bool flip = false, bool over = false)
    {
        if (level == Vector2.UnitX && upright == Vector2.UnitY && !over)
        {
            Put(art, x, y, size, flip);
            return;
        }
        var sprite = Art(art);
        Show(art, Strip.Slanted(sprite, ToWorld(x, y), (flip ? -2 : 2) * size * DepthScale * level, (over ? -2 : 2) * size * DepthScale * upright), sprite, null);
    }

    /// A repeating drawing bent along a line.
    public SceneObject Band(string art, string path, float size = 0.5f, Area inside = null, Material own = null, float step = 6)
    {
        var sprite = Art(art);
        return Show(art, Strip.Along(sprite, ToWorld(path, step), 2 * size * DepthScale, inside), sprite, own);
    }

    /// A tiling drawing inside an outline.
    public SceneObject Fill(string art, Area area, float size = 0.5f, Material own = null)
    {
        var sprite = Art(art);
        return Show(art, Strip.Fill(sprite, area, 2 * size * DepthScale), sprite, own);
    }

    SceneObject Show(string art, Mesh mesh, Sprite sprite, Material own) =>
        Next(art, default).With<MeshRenderer>(m => (m.SharedMesh, m.texture, m.SharedMaterial) = (mesh, sprite.texture, own != null ? own : material));

    List<(Vector2 at, Vector2 way)> ToWorld(string path, float step) =>
        Line.PointsAlong(path, step).ConvertAll(point => (ToWorld(point.at.X, point.at.Y), new Vector2(point.way.X, -point.way.Y)));

    /// The outline through these corners.
    public Area Area(IEnumerable<(float x, float y)> corners) => new([.. corners.Select(corner => ToWorld(corner.x, corner.y))]);

    /// A closed outline.
    public Area Area(string path) => new(Array.ConvertAll(Line.Outline(path, 8), corner => ToWorld(corner.X, corner.Y)));

    /// A character that plays one of its motions. At size 1, it is as large as in play.
    public SceneObject PutCharacter(string name, string motion, float x, float y, float size = 1, bool flip = false) =>
        Next(name, ToWorld(x, y), FigureDepth).Scaled((flip ? -1 : 1) * size * DepthScale, size * DepthScale).Shows(name, motion);

    /// A figure put together from its parts. `pose` is the name of a pose in the figure's file `pose.json`.
    public SceneObject PutFigure(string figure, string pose, float x, float y, float size, bool flip = false)
    {
        var root = Next(figure, ToWorld(x, y), FigureDepth).Scaled((flip ? -2 : 2) * size * DepthScale, 2 * size * DepthScale);
        using var poses = JsonDocument.Parse(File.ReadAllText(Drawings.FullPathOf($"{figure}/pose.json")));
        var bones = new Dictionary<string, SceneObject>();
        foreach (var bone in poses.RootElement.GetProperty(pose).EnumerateArray())
        {
            var part = bone.GetProperty("part").GetString();
            var art = bone.TryGetProperty("file", out var file) ? file.GetString() : part.Replace("-far", "");
            var sprite = Drawings.Art($"{figure}/{art}");
            var at = bone.GetProperty("at");
            var place = new Vector2(at[0].GetSingle(), -at[1].GetSingle()) / Drawing.UnitsPerWorldUnit;
            Transform parent = root.Transform;
            if (bone.TryGetProperty("parent", out var above))
            {
                var owner = bones[above.GetString()];
                parent = owner.Transform;
                var its = owner.Get<SpriteRenderer>().sprite;      // places count from the parent drawing's upper left corner
                place += new Vector2(-its.pivot.X, its.rect.Height - its.pivot.Y) / its.pixelsPerUnit;
            }
            var made = bones[part] = new SceneObject(part, parent);
            made.At(place.X, place.Y).Turned(-bone.GetProperty("angle").GetSingle());
            if (bone.TryGetProperty("scale", out var scale)) made.Scaled(scale[0].GetSingle(), scale[1].GetSingle());
            float shade = bone.TryGetProperty("shade", out var dark) ? dark.GetSingle() : 0;
            made.With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial, s.color) = (sprite, material, Blend(Color.White, Color.Hex("#8a7ab0"), shade)));
            made.Transform.Position = made.Transform.Position with { Z = root.Transform.Position.Z - bone.GetProperty("order").GetSingle() * 0.0002f };
        }
        return root;
    }
}
