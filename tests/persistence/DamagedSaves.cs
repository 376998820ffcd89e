/*
 * Damages a save in ten ways and checks that loading never crashes, takes much memory, creates a
 * foreign type or loses the damaged bytes. The main test prepares a save with 77 coins and a
 * temporary copy with 66, then lets `Damage` spoil the save anew in each round and loads it.
 * `AssertRecovered` checks what was kept aside and which coins the game now has. Another test
 * builds a skill entry by hand, to see which unknown fields are tolerated.
 */
using System.Text;

public class DamagedSaves : SaveTest
{
    const int Marked = 77, InTemp = 66;         // coins in the save; coins in the temporary file. The number tells which of the two was loaded

    /// <summary>
    /// The fixed seed repeats the same damage in each run. One more draw anywhere shifts all damage
    /// that follows it.
    /// </summary>
    readonly Random dice = new(22);

    static byte[] TextOf(SaveDataContainer container)
    {
        var text = new MemoryStream();
        container.WriteJson(text);
        return text.ToArray();
    }

    /// <summary>
    /// A name is stored after a byte with its length, so both are swapped and the data around them
    /// stays well-formed: 9 and `SkillType` become 4 and `Trap`. Latin-1 turns each byte into one
    /// character and back, so other bytes survive.
    /// </summary>
    static byte[] Swap(byte[] bytes, string old, string other) => Encoding.Latin1.GetBytes(Encoding.Latin1.GetString(bytes).Replace((char)old.Length + old, (char)other.Length + other));

    byte[] Flipped(byte[] bytes)
    {
        byte[] flipped = [.. bytes];
        // Flips one to three bits. Two flips can hit the same bit and cancel out, one reason why
        // this damage is not sure.
        for (int i = dice.Next(1, 4); i > 0; i--) flipped[dice.Next(bytes.Length)] ^= (byte)(1 << dice.Next(8));
        return flipped;
    }

    byte[] BlownUp(byte[] bytes)
    {
        byte[] blown = [.. bytes];
        // Where these four bytes hit a length or a count, the reader is told to expect far too
        // much. The array needs more than four bytes.
        BitConverter.GetBytes(dice.GetItems([int.MaxValue, 1 << 30, -1, 1 << 24], 1)[0]).CopyTo(blown, dice.Next(bytes.Length - 4));
        return blown;
    }

    // A list of skills that claims to have a thousand million entries, all empty.
    static byte[] Gigabyte()
    {
        var container = new SaveDataContainer();
        container.WriteData(0, new SkillSaveData());
        byte[] empty = container.dataArray[0].data, count = BitConverter.GetBytes(1 << 30);
        // Finds the last place with these ten bytes and skips five of them, so that the count
        // replaces the four zeros before the 4. The same count, 1,073,741,824, is then put in
        // again before the last byte.
        int length = empty.AsSpan().LastIndexOf((byte[])[0, 1, 0, 0, 0, 0, 0, 0, 0, 4]) + 5;
        count.CopyTo(empty, length);
        return [.. empty[..^1], 14, .. count, 11];
    }

    /// `IsSure`: the save can't be readable any more, not even by luck.
    (byte[] Text, bool IsSure) Damage(SaveDataContainer whole, byte[] text, int kind)
    {
        // Picks entry 0 or the skills. Kind 5 puts the data of another entry under this one's type
        // name: the ghost in entry 1, or whichever of these two was not picked.
        int slot = dice.Next(2) * SkillSaveData.saveId;
        var (name, bytes) = (whole.dataArray[slot].dataType, whole.dataArray[slot].data);
        return kind switch
        {
            0 => (text[..dice.Next(text.Length)], true),
            1 => (Flipped(text), false),
            2 => (With(bytes[..dice.Next(bytes.Length)]), true),
            3 => (With(Flipped(bytes)), false),
            4 => (With(BlownUp(bytes)), false),
            5 => (With(whole.dataArray[dice.Next(2) == 0 ? 1 : SkillSaveData.saveId - slot].data), true),
            6 => (With(Swap(bytes, slot == 0 ? "GameSaveValues" : "SkillType", dice.GetItems(["SceneRank", nameof(Trap), "System.Diagnostics.Process", "../../x", "A`99[[", ""], 1)[0])), true),
            7 => (With(Swap(bytes, name, nameof(Trap))), true),
            8 => (With(Gigabyte()), true),
            _ => (Encoding.UTF8.GetBytes(dice.GetItems(["", "null", "{}", "{\"dataArray\":[null]}", "{\"dataArray\":[{\"data\":[256]}]}", "{\"a\":" + new string('[', 9999)], 1)[0]), true),
        };

        byte[] With(byte[] data)
        {
            // The entry is replaced in a snapshot, because `whole` is needed undamaged in later
            // rounds. The JSON around the entry stays valid, so only the inner data is tested.
            var damaged = whole.Snapshot();
            damaged.dataArray[slot] = new(name, data);
            return TextOf(damaged);
        }
    }

    [Theory]
    [InlineData("skillUnlocked", true)]
    [InlineData("skillUnlucked", false)]
    public void ExtraFieldsOfALaterVersionAreIgnored(string known, bool isReadable)
    {
        // The extra number alone is ignored. With the misspelt name the list is unknown too, and
        // then the entry is refused.
        var container = new SaveDataContainer { dataArray = [new(nameof(SkillSaveData), Skills(known, "ofALaterGame"))] };
        Assert.Equal(isReadable, container.ReadData(0) is SkillSaveData);
        if (!isReadable) ExpectError("a member that it shouldn't");
    }

    // Saved skills as bytes: a list that is null, and an extra number.
    static byte[] Skills(string list, string number)
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write([0, 1, 0, 0, 0, 255, 255, 255, 255, 1, 0, 0, 0, 0, 0, 0, 0, 12, 2, 0, 0, 0]);
        writer.Write("Brondelix");
        writer.Write([5, 1, 0, 0, 0]);
        writer.Write(nameof(SkillSaveData));
        writer.Write(2);
        // The names come in the order of their values below, the list first, and their number is
        // written before them.
        foreach (string name in new[] { list, number }) writer.Write(name);
        writer.Write([3, 0]);
        writer.Write("System.Collections.Generic.List`1[[SkillSaveData+SkillInfoData, Brondelix]]");
        writer.Write([8, 2, 0, 0, 0, 10, 7, 0, 0, 0, 11]);
        return bytes.ToArray();
    }

    [Fact]
    public void NoDamageCrashesHangsOrLosesTheFile()
    {
        Start();
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.coinMagnet, 0);
        Save.CollectibleSaveData.SetCollected("Orchard", 1, CollectibleData.CollectibleType.Coin, false);
        SaveManager.SaveAtContainerId(1, Ghost(3));
        SaveCoins(InTemp);
        // Taken between the two saves, so that the temporary copy differs from the save in its
        // coins.
        byte[] temp = File.ReadAllBytes(Files.pathSave);
        SaveCoins(Marked);
        var whole = SaveManager.GetAllSavedData().GetSaveDataContainer.Snapshot();
        byte[] text = TextOf(whole);

        for (int round = 0; round < Rounds("BRONDELIX_DAMAGED_SAVES", 100); round++)
        {
            var (damaged, isSure) = Damage(whole, text, round % 10);
            bool hasTemp = dice.Next(2) == 0;
            File.WriteAllBytes(Files.pathSave, damaged);
            if (hasTemp)
            {
                File.WriteAllBytes(Files.pathTemp, temp);
                File.WriteAllText(Files.pathTempComplete, "");
            }
            long before = GC.GetAllocatedBytesForCurrentThread();
            SaveManager.LoadNormalSave(null);
            // The counter only grows, whatever is collected, so it shows all that this thread
            // allocated while loading. The limit is 32 MB.
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 32 << 20);
            if (hasTemp && temp.AsSpan().StartsWith(damaged)) Assert.Equal((InTemp, 0), (Coins, KeptAside.Length));      // the save was only half written, so the temporary file replaces it
            else if (isSure || KeptAside.Length > 0) AssertRecovered(damaged, hasTemp);
            Assert.True(SaveCopy.Of(File.ReadAllBytes(Files.pathSave)).IsWhole, $"Round {round}");
            Assert.Empty(Errors);
        }
        Assert.False(Trap.WasMade);
    }

    void AssertRecovered(byte[] damaged, bool hasTemp)
    {
        Assert.Equal(damaged, File.ReadAllBytes(Assert.Single(KeptAside)));
        // Otherwise the next round would find two files where `Assert.Single` allows one.
        File.Delete(KeptAside[0]);
        // Without a temporary copy, the coins still readable in the damaged bytes must survive. If
        // there is no main data, the game has 0.
        Assert.Equal(hasTemp ? InTemp : SaveCopy.Of(damaged).Main?.savedGameValues.coinsCount ?? 0, Coins);
        // Also clears the errors, which the round's last check needs.
        ExpectError("data is corrupted");
    }
}

/// Damaged saves ask for this type, but no save may ever create one.
public class Trap
{
    public static bool WasMade;

    public Trap() => WasMade = true;
}
