/*
 * Checks that players get their heroes back when something cuts short the use of a place. A row of
 * the theory picks the hero, the place, the delay, the interruption and the number of players.
 * Open loads the scene and lets friends join, Gather lines the heroes up, a tap of East starts the
 * place, and Interrupt breaks in after the delay. Then the test ends what may still be going on
 * and makes the heroes walk. Player n uses pad n throughout, and HeroOf looks the hero up anew at
 * each call.
 */
using Brondelix.Content;

/// A player, alone or with friends, is interrupted while using a place that only one of the heroes can use.
public class HeroPlacesInterrupted : PlayTest
{
    const int Rasko = 0, Yestin = 1, Borrak = 2;
    /// <summary>
    /// Interrupt compares these texts to choose what to do; a text it does not know would interrupt
    /// nothing, and the row would prove little.
    /// </summary>
    const string Beaten = "He is beaten", AllBeaten = "All are beaten, and begin again at the last lantern", Changes = "He changes to another hero", Gone = "The place is gone", Paused = "He pauses";

    readonly Pad[] pads = [.. Enumerable.Range(0, 4).Select(i => new Pad("pad " + i))];

    /// <summary>
    /// Gives null when the slot holds no such controller, so a friend who failed to join stops the
    /// test at the first use.
    /// </summary>
    static PlayerControllerCustom HeroOf(int player) => PlayerNetSpawner.hardwareController[player].spawnedPlayer as PlayerControllerCustom;

    void Open(int hero, int players)
    {
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = hero;
        GlobalParam.GlobalGameParam = null;         // makes the scene load the game's settings and effects itself
        foreach (var pad in pads) Input.Plug(pad);
        Scenes.Load("GalleryOfThings");
        GameLoop.RunFor(1);
        // Starts at 1, because the first player is there without joining.
        for (int player = 1; player < players; player++)
            for (int presses = 0; presses < 2; presses++) Tap(player, PadElement.South);
        GameLoop.RunFor(0.5);
    }

    void Tap(int player, PadElement button, double held = 0.05) => Tap(pads[player], button, held, then: 0.05);

    /// Puts the first player's hero to the left of the place, and the friends further left.
    /// Tries three times, as the camera has a long way to go and may pull the friends along.
    static void Gather(Component place, int players)
    {
        for (int times = 0; times < 3; times++)
        {
            // The first hero stands 5 units to the left of the place, the friends 14, 19 and 24,
            // which leaves a gap of 9 between him and the nearest friend.
            for (int player = 0; player < players; player++) HeroOf(player).SetPosition(new(place.Transform.Position.X - 5 * player - (player > 0 ? 9 : 5), LevelPart.World(0, 0.1f).Y, 0));
            GameLoop.RunUntil(() => PlayerCamera.IsInCamera(HeroOf(0).GetPosition()), 20);
            GameLoop.RunFor(1.5);
        }
    }

    void Interrupt(string how, Component place, int players)
    {
        if (how == Beaten) HeroOf(0).HealthManager.SetLifeTo(0);
        if (how == Changes) Tap(0, PadElement.RightShoulder);
        if (how == Gone) place.Object.Active = false;
        for (int player = 0; player < players && how == AllBeaten; player++) HeroOf(player).HealthManager.SetLifeTo(0);
        // Only a pause needs more steps: Start opens it, and East ends it after a second and a
        // half.
        if (how != Paused) return;
        Tap(0, PadElement.Start);
        GameLoop.RunFor(1.5);
        Tap(0, PadElement.East);
    }

    [Theory]
    [InlineData(Rasko, "BeanCan", 0.5f, AllBeaten, 4), InlineData(Rasko, "BeanCan", 0.5f, Gone, 1), InlineData(Rasko, "BeanCan", 3.4f, AllBeaten, 4), InlineData(Rasko, "BeanCan", 3.4f, Changes, 1)]
    [InlineData(Borrak, "FizzyBarrel", 0.9f, Beaten, 1), InlineData(Borrak, "FizzyBarrel", 2.2f, Changes, 4), InlineData(Borrak, "FizzyBarrel", 3.4f, AllBeaten, 4), InlineData(Borrak, "FizzyBarrel", 3.4f, Gone, 1)]
    [InlineData(Yestin, "SwallowStand", 1.4f, Beaten, 1), InlineData(Yestin, "SwallowStand", 1.4f, Gone, 4), InlineData(Yestin, "SwallowStand", 1.4f, Paused, 1), InlineData(Yestin, "SwallowStand", 0.15f, AllBeaten, 4)]
    [InlineData(Yestin, "FoldingCrest", 0.9f, Gone, 1), InlineData(Yestin, "FoldingCrest", 0.9f, Beaten, 1), InlineData(Yestin, "FoldingCrest", 2.2f, AllBeaten, 4)]
    public void AllHeroesCanCarryOn(int hero, string name, float after, string how, int players)
    {
        Open(hero, players);
        var place = Scenes.FindAll<CharacterSpecificTrigger>().First(each => each.Name == name);
        Gather(place, players);
        Tap(0, PadElement.East);
        // Makes sure that the tap took hold; otherwise nothing would be interrupted and the row
        // could pass for the wrong reason.
        Assert.True(place.IsActivated() || !HeroOf(0).EnableInputs);
        GameLoop.RunFor(after);
        Interrupt(how, place, players);
        GameLoop.RunFor(3);
        Tap(0, PadElement.South);
        GameLoop.RunFor(2);
        if (HeroOf(0).stateMachine.IsStateActive(StateNames.Puppet)) Tap(0, PadElement.East);      // the hero is still aiming the paper swallow
        if (HeroOf(0).isTransformation) Tap(0, PadElement.West);                                   // the hero is still flying
        GameLoop.RunFor(3);

        for (int player = 0; player < players; player++)
        {
            var one = HeroOf(player);
            Assert.True(one.EnableInputs && one.GetDamageReceiverActivated() && one.FightP.canBeGrabbed && !one.isTransformation, one.Name);
            // A hero without a TransformationManager has nothing to change back from, so he counts
            // as 0.
            Assert.Equal(0, one.TransformationManager != null ? one.TransformationManager.TransformationIndex : 0);
            float x = one.GetPosition().X;
            Tap(player, PadElement.DpadLeft, held: 0.6);
            Assert.True(HeroOf(player).GetPosition().X < x - 3, one.Name);
        }
    }
}
