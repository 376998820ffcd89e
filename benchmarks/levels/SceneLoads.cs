/*
 * Measures how long a big scene takes to load, first in single calls and then spread over frames.
 * The scene is built and written as a bundle into a temporary content folder, which has to happen
 * before either measurement and is deleted at the end.
 */
using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

public static class SceneLoads
{
    public class Coin : Behaviour
    {
        public int value = 1;
        public string sound = "Coin";
        public Coin next;
        public List<string> effects = new();
    }

    public static void LevelOf10000Components()
    {
        Folders.Content = Directory.CreateTempSubdirectory("brondelix-").FullName;
        App.IsPlaying = false;
        Directory.CreateDirectory(Bundle.Root);
        var watch = System.Diagnostics.Stopwatch.StartNew();
        var pack = new Pack(Bundle.Root);
        pack.Scene("Level", () =>
        {
            Coin last = null;
            // 3334 objects with two coins and a transform each make 10,002 components.
            for (int i = 0; i < 3334; i++)
            {
                // Links one coin of each object to one of the object before, so the scene also
                // holds references between objects; the first link is null.
                var coin = Place("Coin", i).With<Coin>().With<Coin>().Get<Coin>();
                (coin.next, last) = (last, coin);
            }
        });
        pack.Write();
        Console.WriteLine($"  building it the first time: {watch.ElapsedMilliseconds} ms, {new FileInfo(Path.Combine(Bundle.Root, "allscenes/level")).Length / 1024} kB");
        App.IsPlaying = true;

        Measure.Print("loading a level of 10,000 components at once", Measure.TimeRounds(() => Scenes.Load("Level"), rounds: 100, warmUp: 100));
        GameLoop.RunFrames(5);
        double longest = 0;
        int frames = 0;
        var loading = Scenes.LoadOverFrames("Level", onTop: true);
        // Holds the load open: the loop below times the frames up to progress 0.9, without the
        // finishing step.
        loading.MayFinish = false;
        Clock.IsStepped = false;
        while (loading.Progress < 0.9f)
        {
            watch.Restart();
            GameLoop.RunFrame(0.001);
            longest = Math.Max(longest, watch.Elapsed.TotalMilliseconds);
            frames++;
        }
        Console.WriteLine($"  loading it bit by bit: {frames} frames, the longest {longest:0.0} ms");
        Directory.Delete(Folders.Content, true);
    }
}
