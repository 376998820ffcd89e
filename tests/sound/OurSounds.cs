using System.Text.RegularExpressions;
using Brondelix.Content.Sounding;
using Brondelix.Desktop;

/// The game's own sounds as the content builder makes them.
public class OurSounds : ContentTest
{
    [Fact]
    public void BankHoldsASoundForEveryName()
    {
        Build(pack => new Brondelix.Content.Sounding.Sounds().Add(pack));
        var bank = Resources.Load<SoundLibrary>("Sounds")!;
        var groups = bank.groups.ToDictionary(group => group.name);

        Assert.All(bank.events, each => Assert.All([.. each.groupsToPlay, .. each.groupsToStop], name => Assert.True(groups.ContainsKey(name), name)));
        foreach (var ground in new[] { "Grass", "Wood", "Stone" })
            foreach (var step in new[] { "Run", "Walk", "Land_Lgt", "Land_Hvy" }) Assert.True(Audio.Exists($"FootStep_{step}_{ground}"));

        foreach (string file in Directory.GetFiles(Path.Combine(Brondelix.Content.Project.Root, "game"), "*.cs", SearchOption.AllDirectories))
            foreach (Match fired in Regex.Matches(File.ReadAllText(file), @"Audio\.Fire\w*\(""(\w+)"""))
                Assert.True(Audio.Exists(fired.Groups[1].Value), $"{Path.GetFileName(file)} fires {fired.Groups[1]}");

        var first = new Dictionary<string, string>();
        foreach (var (clip, loops) in bank.groups.SelectMany(group => group.clips.Select(clip => (clip, group.loops))))
        {
            var heard = Heard(clip, loops);
            float loudness = new Take(heard).Loudness();
            Assert.True(loudness is > -15 and < -9, $"{clip.Name} has {loudness} LUFS");
            int? click = ClickOf(heard);
            Assert.True(click == null, $"{clip.Name} clicks after {click / 48} ms");
            var content = Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(clip.blocks));
            Assert.True(first.TryAdd(content, clip.Name), $"{clip.Name} sounds exactly like {first[content]}");
        }
    }

    const int Around = 24;                   // samples before and after a possible click that it is compared with

    /// The clip as the left loudspeaker plays it, until a loop has begun again or everything is silent.
    static float[] Heard(AudioClip clip, bool loops)
    {
        var voice = new Voice();
        voice.Start(clip, "SFX", loops, null, everywhere: true, 1);
        var track = new MixerTrack();
        track.Follow(voice);
        var both = new float[(clip.sampleCount * (SoundMix.SampleRate / clip.sampleRate) + 4 * Around) * 2];
        track.Mix(both, SoundMix.SampleRate);
        var left = new float[both.Length / 2];
        for (int i = 0; i < left.Length; i++) left[i] = both[i * 2];
        return left;
    }

    /// Finds a step between two samples that is far greater than all around it.
    static int? ClickOf(float[] sound)
    {
        for (int i = Around; i < sound.Length - Around; i++)
            if (Step(i) > 0.1f && StandsOut(i)) return i;
        return null;

        float Step(int at) => MathF.Abs(sound[at] - sound[at - 1]);

        bool StandsOut(int at)
        {
            for (int far = 3; far < Around; far++)
                if (6 * Math.Max(Step(at - far), Step(at + far)) >= Step(at)) return false;
            return true;
        }
    }

    /// Checks all tunes, even those that no playlist uses yet. A tune can't be read if a bar doesn't add up or a note has no name.
    [Fact]
    public void EveryTuneCanBeReadAndItsLayersHaveOneLength() => Assert.All(Music.Score.Values, tunes =>
    {
        Assert.InRange(tunes.Length, 1, 1 + Voice.MostLayers);
        Assert.All(tunes, tune => Assert.Equal(tunes[0].Length, tune.Length));
        Assert.Distinct(tunes.Select(tune => Brondelix.Content.Pack.HashOf(tune.Dependencies)));
    });
}
