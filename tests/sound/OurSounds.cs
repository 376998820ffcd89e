using Brondelix.Content.Sounding;

/// The game's own sounds as the content builder makes them.
public class OurSounds : ContentTest
{
    [Fact]
    public void BankHoldsASoundForEveryNameAndASongForBothTunes()
    {
        Build(pack => new Brondelix.Content.Sounding.Sounds().Add(pack));
        var bank = Resources.Load<SoundLibrary>("Sounds")!;
        var groups = bank.groups.ToDictionary(group => group.name);

        Assert.All(bank.events, each => Assert.All([.. each.plays, .. each.stops], name => Assert.True(groups.ContainsKey(name), name)));
        foreach (var ground in new[] { "Default", "Grass", "Wood", "Stone" })
            foreach (var step in new[] { "Run", "Walk", "Land_Lgt", "Land_Hvy" }) Assert.True(Audio.Exists($"FootStep_{step}_{ground}"));

        var first = new Dictionary<string, string>();
        foreach (var clip in bank.groups.SelectMany(group => group.clips))
        {
            int loudest = clip.samples.Max(sample => Math.Abs((int)sample));
            Assert.True(loudest is > 10000 and < 32000, $"{clip.Name}: loudest sample {loudest}");
            var content = Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(System.Runtime.InteropServices.MemoryMarshal.AsBytes(clip.samples.AsSpan())));
            Assert.True(first.TryAdd(content, clip.Name), $"{clip.Name} sounds exactly like {first[content]}");
        }
        Assert.All(bank.playlists, list => Assert.All(list.songs, song => Assert.True(song.Length > 60 && song.packets.Length > 500_000)));
    }
}
