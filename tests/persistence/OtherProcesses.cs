using System.Diagnostics;

public class OtherProcesses : SaveTest
{
    const int MostFiles = 9;                    // the save with its copy, flag and lock, the settings, the cloud's save, a journal, and two half-written files

    static Process StartSaver(string shellBefore = null)
    {
        string[] command = ["dotnet", typeof(EndlessSaver).Assembly.Location, EndlessSaver.Argument, Folders.Data];
        if (shellBefore is not null) command = ["sh", "-c", shellBefore + "; exec \"$@\"", "sh", .. command];
        var saver = Process.Start(new ProcessStartInfo(command[0], command[1..]) { RedirectStandardOutput = true, Environment = { ["DOTNET_EnableWriteXorExecute"] = "0" } });
        Assert.Equal("started", saver.StandardOutput.ReadLine());
        return saver;
    }

    // Kills the saver, and returns the rest of what it printed.
    static string Kill(Process saver)
    {
        using (saver)
        {
            saver.Kill();
            saver.WaitForExit();
            return saver.StandardOutput.ReadToEnd();
        }
    }

    // Returns the first line that the saver prints, and makes sure that more follow.
    static string FirstLineOf(Process saver)
    {
        var lines = Enumerable.Range(0, 4).Select(_ => saver.StandardOutput.ReadLine()).ToArray();
        Kill(saver);
        Assert.All(lines, Assert.NotNull);
        return lines[0];
    }

    [Fact]
    public void AGameKilledAtAnyMomentLeavesAWholeSave()
    {
        var dice = new Random(22);
        string folder = Folders.Data, look = Path.Combine(folder, "look");
        int sure = 0;
        for (int round = 0; round < Rounds("BRONDELIX_KILLS", 2); round++)
        {
            Folders.Data = folder;
            var saver = StartSaver();
            string said = round % 3 == 2 ? "" : saver.StandardOutput.ReadLine() + "\n";     // every third saver is killed while it loads
            Thread.Sleep(dice.Next(200));
            said += Kill(saver);
            foreach (string line in said.Split('\n')[..^1])
                if (line.StartsWith("saved ")) sure = int.Parse(line[6..]);

            Directory.CreateDirectory(Folders.Data = look);     // open a copy, so that the next round finds the folder as the kill left it
            foreach (string file in Directory.GetFiles(folder)) File.Copy(file, Path.Combine(look, Path.GetFileName(file)));
            Start();
            Assert.InRange(Coins, sure, sure + 1);
            sure = Coins;
            Assert.Equal(sure, SkillList.GetSkillUpgradeLevel(SkillType.coinMagnet));
            Assert.Equal(EndlessSaver.GhostMoments + sure % 7, ((LevelGhostSaveData)SaveManager.ReadAtContainerId(EndlessSaver.GhostSlot)).allGhosts[0].ghostValues.Count);
            Quit();
            Directory.Delete(look, true);
        }
        Assert.InRange(Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Length, 1, MostFiles);
    }

    [Fact]
    public void ASecondCopyOfTheGameSaysThatItCannotSaveAndHarmsNothing()
    {
        Start();
        SaveCoins(50);
        Assert.Contains("another copy of the game", FirstLineOf(StartSaver()));
        Assert.Equal((50, 50), (CoinsIn(Files.pathSave), CoinsIn(CloudFile)));
    }

    [WindowFact]
    public void AFullDiskHarmsNothing()
    {
        Start();
        SaveCoins(50);
        Quit();
        Assert.Contains("save fail", FirstLineOf(StartSaver("trap '' XFSZ; ulimit -f 40")));    // no file may grow past 20 KB
        Start();
        Assert.Equal(50, Coins);
    }
}
