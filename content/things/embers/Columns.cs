using Tavik.Visual;

namespace Brondelix.Content;

/// Columns of hot clay, made of blocks 10 wide and 10 high.
/// Each hides in the ground, with its end level with the ground's surface, and comes out by its full length.
public static class Columns
{
    public const float Up = 0, Left = 90, Down = 180, Right = 270;         // degrees: the direction in which a column comes out

    const float BlockSize = LavaToStoneGroup.blockSize;
    const float PipeHeight = 8.6f;                  // units: height of the drawing
    const float ClearanceBelow = 9;                 // units: everybody this close below a falling column is pushed aside

    /// A `patient` column stays up until somebody blows cold air at it; any blow smashes a `cracked` one. `stone` is how many seconds it stays cold.
    /// A column that points down needs a pipe.
    /// `level` is for a bridge that ends level with the ground beside it: nobody can catch hold of its end.
    /// With both `level` and `cracked`, only the last block is cracked.
    public static SceneObject Column(int blocks, float way = Up, bool patient = false, bool cracked = false, float stone = 3, bool level = false)
    {
        float length = blocks * BlockSize;
        var column = Template("Column");
        var bed = new SceneObject("Bed", column.Transform).Turned(way);
        bed.Transform.LocalPosition = new Vector2(0, -length / 2).Rotate(way).WithZ(0.8f);
        var clay = new SceneObject("Clay", bed.Transform).With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true));
        SceneObject Part(string name) => new(name, clay.Transform);
        var hot = Part("Hot").OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(BlockSize, length));
        var bite = Part("Bite").Stings<HotClayBite>(new(BlockSize + 3, length + 3), default, damage: 1, force: new(700, 260));
        var air = Part("Air").OnLayer(Layers.LavaToStone).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(BlockSize, length), true));
        var (corners, pile) = (Part("Corners"), Part("Blocks"));
        if (way == Down) Part("Draught").At(0, (length + ClearanceBelow) / 2).OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(BlockSize + 3, ClearanceBelow), true)).With<ShovesAside>(s => s.heavy = clay.Get<RigidBody>());
        LavaToStoneItem[] items =
        [
            .. Enumerable.Range(0, blocks)
                .Select(i => Stone(pile, way, isTop: way is Left or Right || way == Up && i == blocks - 1, cracked && (!level || i == blocks - 1))),
        ];
        bed.With<LavaToStoneGroup>(g =>
        {
            (g.getAllRenderer, g.cullingRadius, g.cullingPosition) = (false, length, new(0, length / 2, 0));
            (g.moveInDuration, g.moveOutDuration, g.hiddenDuration) = (2, 2, 2);
            (g.waitHotDuration, g.stoningDuration, g.StoneDuration) = (patient ? 0 : 2, 0.6f, stone);
            (g.moveInAnimation, g.moveOutAnimation) =
                (Curve.Through(new(0, 0), new(0.7f, 0.92f), new(1, 1)), Curve.Through(new(0, 0), new(0.25f, 0.12f), new(1, 1)));
            (g.orientation, g.noCornerTrigger, g.freezingSound) = (Orientation(way), level, "Clay_Freeze");
            (g.lavaToStoneItems, g.itemsRoot, g.columnGroup) = (items, pile.Transform, corners.Transform);
            (g.damageTriggerCol, g.groundCol, g.mainRigidbody2D) = (bite.Get<BoxCollider>(), hot.Get<BoxCollider>(), clay.Get<RigidBody>());
        }).With<LavaToStoneGroupStatemachine>();
        if (way == Down) bed.With<HidesBlocksInPipe>(p => p.column = bed.Get<LavaToStoneGroup>());
        air.With<LavaToStoneGroupReference>(r => r.lavaToStoneGroup = bed.Get<LavaToStoneGroup>());
        return column;
    }

    /// The place where a column lies in wait, level with the ground. Its growling face warns that it is hot.
    public static SceneObject Bed() => Template("Bed").Child("Face", o => o.At(0, 0, 0.35f).Drawn("embers/clay/growl"))
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Growl", 1.6f, true).Scale("Face", (0, 0.9f, 0.8f), (0.8f, 0.92f, 1.02f), (1.6f, 0.9f, 0.8f)));

    /// A pipe for a column of any length, which comes down out of the pipe's mouth. The mouth is the origin. Heroes can stand on the pipe.
    public static SceneObject Pipe() => Template("Pipe").OnLayer(Layers.Ground)
        .With<BoxCollider>(c => (c.size, c.offset) = (new(11, BlockSize), new(0, BlockSize / 2))).With<GroundFXInfo>(g => g.type = "Stone")
        .Child("Art", o => o.At(0, 0, -0.1f).Scaled(0.96f, BlockSize / PipeHeight).Drawn("embers/clay/pipe"));

    static LavaToStoneGroup.eOrientation Orientation(float way) => way switch
    {
        Left => LavaToStoneGroup.eOrientation.Left,
        Down => LavaToStoneGroup.eOrientation.Down,
        Right => LavaToStoneGroup.eOrientation.Right,
        _ => LavaToStoneGroup.eOrientation.Up,
    };

    static LavaToStoneItem Stone(SceneObject pile, float way, bool isTop, bool cracked)
    {
        const float feels = BlockSize + 0.8f;
        var block = new SceneObject("Block", pile.Transform).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(BlockSize))
            .With<GroundFXInfo>(g => g.type = "Stone")
            .With<RegisterControllers>().With<ApplySimilarForces>(a => (a.myRigidBody, a.preventsSlipping) = (pile.Transform.Parent.Get<RigidBody>(), true))
            .Child("Upright", upright => upright.Turned(-way)
                .Child("Look", look => look.With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial) = (ClayLook.Square, ClayLook.Of(isTop, cracked)))
                .With<BrownianMotion>(b =>
                {
                    (b.move._positionAmplitude, b.move._positionFrequency, b.move._positionScale) = (0.5f, 9, new(1, 0.6f, 0));
                    (b.rotate._enableRotationNoise, b.rotate._rotationAmplitude, b.rotate._rotationFrequency, b.rotate._rotationScale,
                        b.rotate._rotationFractalLevel) =
                        (true, 2, 9, Vector3.UnitZ, 1);
                })));
        var skin = block.Add<BoxCollider>(c => (c.size, c.IsTrigger) = (new(feels), true));
        return block.With<LavaToStoneItemStatemachine>().Add<LavaToStoneItem>(i =>
        {
            (i.hitReceiver, i.rend) = (skin, block.GetBelow<MeshRenderer>(true));
            (i.fallingDuration, i.fxOnDestroy, i.crushAttackOnly) = (1, ClayEffects.ColumnBreak, !cracked);
        });
    }

    // ---- edges of cold blocks

    /// The upper corners of a block: heroes catch hold of them, and foes stop there.
    public static SceneObject Corners() => Both("BlockCorners").Child(Handholds.Ledge(1), o => o.At(-BlockSize / 2, 0))
        .Child(Handholds.Ledge(-1), o => o.At(BlockSize / 2, 0));

    /// The corners of a block that lies level with the ground beside it: foes stop there, but there is nothing to catch hold of.
    public static SceneObject Edges() => Both("BlockEdges");

    /// The left end of a column that came out of a wall; mirrored, it serves as the right end.
    public static SceneObject End() => Template("BlockEnd").Child(Handholds.Ledge(1)).Child(Ledges.Mark());

    static SceneObject Both(string name) => Template(name).Child(Ledges.Mark(), o => o.At(-BlockSize / 2, 0))
        .Child(Ledges.Mark(), o => o.At(BlockSize / 2, 0).Scaled(-1, 1));
}
