using Tavik.Visual;

namespace Brondelix.Content;

// The camera's parts. `game/art/picture/` explains what each of them does to the picture.
public static partial class LevelCamera
{
    const int CloudTextureWidth = 256;
    const int Rows = 8, Spokes = 24;                // rows in the meshes of shade and spotlight; spokes in that of the spotlight
    const float HotspotReach = 46;                  // units

    /// Turns the object into a camera that draws the level. Cutscenes use it for cameras of their own.
    public static Camera AddCamera(SceneObject o)
    {
        var eye = o.Tagged("MainCamera").With<CameraTransparencyMode>().Add<Camera>(c => (c.fieldOfView, c.far) = (Plane.FieldOfView, 5000));
        var whole = o.Add<BlurredPicture>(b => b.Enabled = false);
        var background = AddChildCamera(o, "Background camera", -10).With<BlurPostProcess>(b => b.iterationBlur = 0).Get<Camera>();
        var figures = AddChildCamera(o, "Background figures", -9)
            .Tuned<Camera>(c => (c.clear, c.mask) = (CameraClear.Nothing, LayerMask.Of(Layers.BackgroundArt))).Get<Camera>();
        var foreground = AddChildCamera(o, "Foreground camera", -1).Tuned<Camera>(c => (c.background, c.near) = (Color.Clear, 1))
            .Add<DepthOfFieldForegroundPass>(_ => { });
        AddChildCamera(o, "Velocity camera", -1).With<MotionBlurCamera>(v => v.sourceCamera = eye);
        var depth = o.Add<DepthOfField>(d =>
        {
            (d.playgroundCamera, d.backgroundCamera, d.figuresCamera) = (eye, background, figures);
            (d.foreground, d.fullBlur, d.visibleLayer) = (foreground, whole, LayerMask.All & ~LayerMask.Of(MotionBlurCamera.SpeedLayer));
        });
        o.With<AnimateShadow>(a => (a.shadowTexture, a.shadowFlowMap) = (clouds, wind));
        AddLensFilter(o);
        o.With<RenderFinalComposition>(last => last.dof = depth);
        return eye;
    }

    static SceneObject AddChildCamera(SceneObject eye, string name, float depth) => new SceneObject(name, eye.Transform)
        .With<Camera>(c => (c.depth, c.fieldOfView, c.far, c.Enabled) = (depth, Plane.FieldOfView, 5000, false));

    static void AddLensFilter(SceneObject eye)
    {
        var glass = new SceneObject("Glasses", eye.Transform);
        eye.With<LensFilter>(lens => (lens.top, lens.bottom, lens.hotspot) =
            (LensMesh("From above", glass, shadeMesh), LensMesh("From below", glass.Transform, shadeMesh, -1),
                LensMesh("In the air", SceneBuilding.Place("Air of " + eye.Name), hotspotMesh)));
    }

    static MeshBuilderV3 LensMesh(string name, SceneObject above, Mesh mesh) => LensMesh(name, above.Transform, mesh, 1);

    static MeshBuilderV3 LensMesh(string name, Transform above, Mesh mesh, int way) => new SceneObject(name, above).Scaled(1, way).Off()
        .With<MeshRenderer>().With<MeshCreator_FromMeshParameter>(creator => creator.meshLinked = mesh)
        .Add<MeshBuilderV3>(builder => builder.meshBuilderGenericParameters.material = new("Sprite") { Name = name });

    static readonly Mesh shadeMesh = MakeShadeMesh(), hotspotMesh = MakeHotspotMesh();

    // A shade that is solid at the upper edge of the screen and ends in the middle. Half the screen is one unit high and wide.
    static Mesh MakeShadeMesh()
    {
        var mesh = new Mesh { Name = "Shade" };
        mesh.Resize(2 * (Rows + 1), 6 * Rows);
        for (int row = 0; row <= Rows; row++)
            for (int side = 0; side < 2; side++)
            {
                float share = row / (float)Rows;
                mesh.Vertices[2 * row + side] = new(side == 0 ? -1.1f : 1.1f, 1.1f * (1 - share), 0);
                mesh.Colors[2 * row + side] = Color.White.WithAlpha((1 - share) * (1 - share));
                mesh.Uv[2 * row + side] = default;
            }
        for (int row = 0; row < Rows; row++)
            ((ReadOnlySpan<int>)[2 * row, 2 * row + 1, 2 * row + 2, 2 * row + 2, 2 * row + 1, 2 * row + 3]).CopyTo(mesh.Triangles[(6 * row)..]);
        mesh.Changed();
        return mesh;
    }

    static Mesh MakeHotspotMesh()
    {
        var mesh = new Mesh { Name = "Spot" };
        mesh.Resize((Rows + 1) * Spokes, 6 * Rows * Spokes);
        for (int ring = 0; ring <= Rows; ring++)
            for (int spoke = 0; spoke < Spokes; spoke++)
            {
                float share = ring / (float)Rows;
                int at = ring * Spokes + spoke, next = ring * Spokes + (spoke + 1) % Spokes;
                mesh.Vertices[at] = (Angles.ToDirection(360f * spoke / Spokes) * share * HotspotReach).WithZ(0);
                mesh.Colors[at] = Color.White.WithAlpha(MathF.Pow(1 - share * share, 2));
                mesh.Uv[at] = default;
                if (ring < Rows) ((ReadOnlySpan<int>)[at, next, at + Spokes, at + Spokes, next, next + Spokes]).CopyTo(mesh.Triangles[(6 * at)..]);
            }
        mesh.Changed();
        return mesh;
    }

    static readonly Texture clouds = Pattern("Clouds", at => new(Procedural.Noise(at, 3, 4, 5), 0, 0)),
        wind = Pattern("Wind", at => new(Procedural.Noise(at, 2, 2, 17), Procedural.Noise(at, 2, 2, 31), 0));

    static Texture Pattern(string name, Func<Vector2, Color> paint)
    {
        var pixels = new byte[CloudTextureWidth * CloudTextureWidth * 4];
        for (int i = 0; i < CloudTextureWidth * CloudTextureWidth; i++)
        {
            var color = paint(new Vector2(i % CloudTextureWidth, i / CloudTextureWidth) / CloudTextureWidth);
            (pixels[4 * i], pixels[4 * i + 1], pixels[4 * i + 3]) = ((byte)(255 * color.R), (byte)(255 * color.G), 255);
        }
        return Procedural.Texture(name, CloudTextureWidth, CloudTextureWidth, pixels, TextureWrap.Repeat);
    }
}
