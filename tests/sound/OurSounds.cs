using Brondelix.Content.Sounding;

/// The game's own sounds as the content builder makes them.
public class OurSounds : ContentTest
{
    [Fact]
    public void BankHoldsASoundForEveryName()
    {
        Build(pack => new Brondelix.Content.Sounding.Sounds().Add(pack));
        var bank = Resources.Load<SoundLibrary>("Sounds")!;
        var groups = bank.groups.ToDictionary(group => group.name);

        Assert.All(bank.events, each => Assert.All([.. each.plays, .. each.stops], name => Assert.True(groups.ContainsKey(name), name)));
        foreach (var ground in new[] { "Default", "Grass", "Wood", "Stone" })
            foreach (var step in new[] { "Run", "Walk", "Land_Lgt", "Land_Hvy" }) Assert.True(Audio.Exists($"FootStep_{step}_{ground}"));

        var samples = new ClipReader();
        var first = new Dictionary<string, string>();
        foreach (var clip in bank.groups.SelectMany(group => group.clips))
        {
            samples.Open(clip);
            float loudest = Enumerable.Range(0, clip.sampleCount).Max(at => Math.Max(Math.Abs(samples[at].X), Math.Abs(samples[at].Y)));
            Assert.True(loudest is > 0.3f and < 0.97f, $"{clip.Name}: loudest sample {loudest}");
            var content = Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(clip.blocks));
            Assert.True(first.TryAdd(content, clip.Name), $"{clip.Name} sounds exactly like {first[content]}");
        }
    }

    /// Also those that aren't built yet: a bar that doesn't add up, or a note without a name, throws.
    [Fact]
    public void EveryTuneCanBeReadAndItsLayersAreAsLong() => Assert.All(Music.Score.Values, tunes =>
    {
        Assert.InRange(tunes.Length, 1, 1 + Voice.MostLayers);
        Assert.All(tunes, tune => Assert.Equal(tunes[0].Length, tune.Length));
        Assert.Distinct(tunes.Select(tune => Brondelix.Content.Pack.HashOf(tune.Sources)));
    });
}
