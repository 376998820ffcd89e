namespace Brondelix.Content;

// All the friends that heroes have made on the way wait beside the stage. Each says something to heroes who come near.
public sealed partial class LastLamp
{
    void Wing()
    {
        Heroes.HungryLantern(2, 274, StageY);
        foreach (float x in new[] { 264.5f, 267, 269.5f, 276.5f, 279, 282, 285, 288, 291, 294 }) Put(GlowBuds.GlowBud(), x, StageY);
        foreach (float x in new[] { 284f, 292 }) Put(Refills.Heart(), x, StageY + 4);
        pips.Arc(2, (278, StageY), (288, StageY));

        var friends = new Plane("Friends", 2.4f, true);
        friends.AddRimLight("#ffe9a0", 0.5f, 2, -2);
        friends.AddMist("#1a1848", 0, 1, 0.4f, 0.4f);
        foreach (var (who, motion, x, y, size, flip) in new[]
        {
            ("Digger", "Idle", 267f, 0f, 0.5f, false), ("Potman", "Idle", 279f, 0, 0.42f, false), ("HedgeCentipede", "Idle", 291.5f, 0, 0.5f, false),
            ("LongFingers", "Idle", 285f, 0, 0.9f, false),
        }) friends.PutCharacter(who, motion, X(x), Y(StageY + y), size, flip);
        var onStage = AnybodyIn(Zone("On his stage", MiddleOfStage, StageY + 28, 48, 56));
        // each text is high enough not to cover the markers over the heroes' heads
        foreach (var (who, x, y) in new[] { ("Digger", 267f, 17f), ("Potman", 278.5f, 23), ("Fingers", 285, 15.4f), ("Centipede", 293, 21) })
            Says(who, x, StageY + y, x, onStage);
        At("Aunt Quince", 299, StageY + 3.4f, 0.9f).Scaled(0.9f, 0.9f).Drawn("speakers/quince").Sways(degrees: 3, seconds: 2);
        Says("Quince", 300, StageY + 18, 298, onStage);
    }

    // Shows the text long enough for heroes who run by. Once a hero is on the stage, the text disappears:
    // the camera moves on to the stage, and would show only a part of the text.
    static void Says(string who, float x, float y, float near, SwitchCondition onStage) =>
        Folk.Says("Wing/" + who, x, y, When(TimerAfter(Reached(Zone("Near " + who, near, StageY + 8, 8, 16)), 3.5f).IsOn()).Unless(onStage));
}
