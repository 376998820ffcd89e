/*
 * Times a frame of a small built scene again and again while machines are added to it, and prints
 * the difference that each addition makes. The same local `Frame` runs in every round; it sees the
 * column and the carriers as soon as their variables are filled. Nothing is removed between
 * rounds, so the order of the steps decides which round is subtracted from which.
 */
using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

public static class LaterLevelMachines
{
    /// <summary>
    /// `CarrierCount` is also the number of heroes and the index into `Cast.Heroes`, so it can't
    /// exceed the length of that list.
    /// </summary>
    const int BlockCount = 12, LensCount = 6, CarrierCount = 4;

    /// Clay that comes and goes, sunbeams that sweep over boughs, and heroes who are carried to and fro among them.
    /// All of them are in the camera's view, but no pictures are drawn.
    public static void AColumnSixBeamsAndFourCarriers()
    {
        (GlobalParam.GlobalGameParam, GlobalParam.GlobalEditorParam, GlobalParam.FxList) = (GameTuning.Game, new(), new());
        FriezeSettingGet.FriezeSettingParam = GroundBands.Settings();
        Managers.Make();
        Place("Ground", 0, -1).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(400, 2));
        for (int i = 0; i < 20; i++) Place("Bough", 5 * i - 50, 8 + i % 3 * 4).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(4, 1)).With<PlatformEffector>();
        Place("Camera", 0, 40, -80).Tagged("MainCamera").With<Camera>();

        int frame = 0;
        LavaToStoneGroup column = null;
        var zones = new List<MoveControllerIgnoringCollisions>();
        var empty = Measure.TimeRounds(Frame);
        column = EngineObject.Copy(Columns.Column(BlockCount), Vector3.Zero, Quaternion.Identity).GetBelow<LavaToStoneGroup>();
        column.always = true;
        column.ActivateComponent();
        var withColumn = Measure.TimeRounds(Frame);
        Measure.Print($"a column of {BlockCount} blocks, a frame of one step", withColumn.Minus(empty));

        for (int i = 0; i < LensCount; i++) EngineObject.Copy(Beams.CeilingLens(), new Vector3(14 * i - 35, 38, 0), Quaternion.Identity);
        var withBeams = Measure.TimeRounds(Frame);
        Measure.Print($"{LensCount} burning beams", withBeams.Minus(withColumn));

        for (int i = 0; i < CarrierCount; i++)
            PrefabPool.Instantiate(Hero.Body(Brondelix.Content.Puppets.Cast.Heroes[i]), new Vector3(40 * i - 60, 20, 0), Quaternion.Identity).Get<PlayerControllerCustom>().DesactivateDamageReceiver(true);
        // Heroes cost time even when nothing carries them. This round measures them in place, so
        // that the next one can be compared with it and shows only the carrying.
        var standing = Measure.TimeRounds(Frame);
        for (int i = 0; i < CarrierCount; i++)
            zones.Add(Place("Carrier", 40 * i - 60, 10).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(30, 60), true)).Add<MoveControllerIgnoringCollisions>(m => (m.direction, m.speed) = (Vector2.UnitX, 10)));
        var carried = Measure.TimeRounds(Frame);
        Measure.Print($"{zones.Sum(zone => zone.CarriedCount)} heroes in {CarrierCount} carriers, on top of what standing costs", carried.Minus(standing));
        // Adds the gain from column and beams to the gain from carrying, which leaves out the cost
        // of the heroes themselves. The slow frames are also compared with the medians of the base
        // rounds. The bytes are those of the whole last round, with nothing subtracted.
        Measure.Print("all of it together", new(withBeams.Median - empty.Median + carried.Median - standing.Median, withBeams.Percentile99 - empty.Median + carried.Percentile99 - standing.Median, carried.Bytes));

        void Frame()
        {
            // Carriers turn round every 50 frames, so the heroes go to and fro instead of drifting
            // out of their zones. The counter runs on from round to round.
            if (++frame % 50 == 0)
                foreach (var zone in zones) zone.direction = -zone.direction;
            // `column` is null during the first round, which measures the bare scene.
            if (frame % 200 == 0 && column != null) column.statemachine.SendMessageToStateMachine(LavaToStoneGroupMessage.Stoned);
            GameLoop.RunFrame(Clock.Step);
        }
    }
}
