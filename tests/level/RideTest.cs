/*
 * Sets up heroes on a wide floor and lets game time pass in frames of a chosen length, for tests
 * of things that carry, lift or hit them. The constructor puts the first hero in play; Begin may
 * then add others and set the frame rate, which PassTime and Peaks use from then on. The heroes
 * are kept in party, the first one at index 0, and Drop places them all together.
 */
using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Heroes and the things of a level, at a frame rate of the test's choice.
public abstract class RideTest : HeroTest
{
    protected int framesASecond = 60;
    protected readonly List<PlayerControllerCustom> party = new();

    protected RideTest()
    {
        Floor(-300, 300);
        Join(hero);
        Wait(1.5f);
    }

    public static TheoryData<int, int> RatesAndParties => new() { { 30, 1 }, { 60, 1 }, { 144, 1 }, { 30, 4 }, { 60, 4 }, { 144, 4 } };

    protected void Begin(int rate, int heroes)
    {
        // Skips the first of the cast, whose place the constructor's hero takes; with heroes at 1
        // nobody is added. The others get inputs 1, 2 and 3, in the order they join.
        foreach (string name in Cast.Heroes.Skip(1).Take(heroes - 1))
        {
            Join(Make(name));
            party[^1].UpdatePlayerInput(party.Count - 1);
        }
        Wait(1.5f);
        framesASecond = rate;
    }

    void Join(PlayerControllerCustom one)
    {
        party.Add(one);
        PlayerNetSpawner.PutInPlay(one);
        PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned = true;
    }

    protected static SceneObject Put(SceneObject template, float x, float y = 0) => EngineObject.Copy(template, new Vector3(x, y, 0), Quaternion.Identity);

    /// Lets the heroes fall side by side.
    protected void Drop(float x, float y, float apart = 1.5f)
    {
        // Centred on x: four heroes 1.5 apart land at x - 2.25, x - 0.75, x + 0.75 and x + 2.25,
        // and a single one exactly at x.
        for (int i = 0; i < party.Count; i++) party[i].RigidB2D.Position = new(x + (i - (party.Count - 1) / 2f) * apart, y);
    }

    protected void PassTime(float seconds, Action eachFrame = null)
    {
        // Rounds to whole frames: 0.1 seconds at 144 frames a second are 14 frames. The callback
        // runs after each frame and sees its result.
        for (int frame = 0; frame < MathF.Round(seconds * framesASecond); frame++)
        {
            GameLoop.RunFrame(1.0 / framesASecond);
            eachFrame?.Invoke();
        }
    }

    /// Lets the given time pass, and returns how high each hero got.
    protected float[] Peaks(float seconds)
    {
        // Starts from 0, so a hero who stays below that height still reports 0.
        var peaks = new float[party.Count];
        PassTime(seconds, () => peaks = [.. party.Select((each, i) => MathF.Max(peaks[i], each.GetRigidPosition().Y))]);
        return peaks;
    }
}
