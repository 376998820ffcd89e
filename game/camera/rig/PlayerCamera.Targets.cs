// Which characters the camera shows, and where their middle is.
public partial class PlayerCamera
{
    const float OFF_CAM_PLAYER_WEIGHT_MALUS = 0;

    /// How much a hero counts when the camera looks for the middle of all heroes.
    /// This changes slowly, so that the view doesn't jump when heroes come or go.
    public class TargetAndWeight
    {
        public Custom2DController target;
        public float weight;
    }

    readonly List<Custom2DController> targetControllers = new();
    readonly List<TargetAndWeight> currentTargetsAndWeight = new(), spareWeights = new();
    bool showsFriends;                                          // the camera follows the computer players, as all players are beaten; the players' souls move along with the screen

    static bool IsAnybodyOffScreen => PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && !IsInCamera(hero.GetPosition()));

    /// Finds the heroes and aims at them at once, without waiting for the next frame.
    public void ForceUpdateCameraTarget()
    {
        FindTargets();
        UpdateNormalBehaviorCameraTarget(true);
    }

    /// Moves the camera to the heroes at once, for a cut.
    public void JumpToTarget()
    {
        ForceUpdateCameraTarget();
        SetPosition(cameraPosTarget with { Z = Transform.Position.Z });
    }

    /// Replaces a player's character. The new one keeps the old one's weight, so that the view doesn't jump.
    public void UpdatePlayerTarget(Custom2DController target, Custom2DController newTarget)
    {
        targetControllers.Remove(target);
        if (!targetControllers.Contains(newTarget)) targetControllers.Add(newTarget);
        foreach (var entry in currentTargetsAndWeight)
            if (entry.target == target) entry.target = newTarget;
    }

    void FindTargets()
    {
        targetControllers.Clear();
        var players = PlayerNetSpawner.SpawnedPlayersAndDeadPlayers;
        showsFriends = PlayerNetSpawner.OnlyFriendsAreLeft && (showsFriends || DeadSoul.AllSoulsFollowFriends || IsAnybodyOffScreen);
        for (int i = 0; i < players.Count; i++)
            if (players[i] != null && !players[i].Invisible && !players[i].IsDead && (showsFriends || !PlayerNetSpawner.IsFriend(players[i])) && !targetControllers.Contains(players[i])) targetControllers.Add(players[i]);
        MatchWeightsToTargets();
        if (targetControllers.Count > 0) FindLeader();
    }

    void MatchWeightsToTargets()
    {
        for (int i = currentTargetsAndWeight.Count - 1; i >= 0; i--)
            if (currentTargetsAndWeight[i].target == null) RemoveTargetWeight(i);
        foreach (var target in targetControllers)
        {
            if (WeightEntryOf(target) is not null) continue;
            var entry = spareWeights.Count > 0 ? spareWeights[^1] : new();
            spareWeights.Remove(entry);
            (entry.target, entry.weight) = (target, currentTargetsAndWeight.Count == 0 ? 1 : 0);
            currentTargetsAndWeight.Add(entry);
        }
        for (int i = currentTargetsAndWeight.Count - 1; i >= 0; i--)
            if (!targetControllers.Contains(currentTargetsAndWeight[i].target)) RemoveTargetWeight(i);
    }

    void RemoveTargetWeight(int index)
    {
        spareWeights.Add(currentTargetsAndWeight[index]);
        currentTargetsAndWeight.RemoveAt(index);
    }

    TargetAndWeight WeightEntryOf(Custom2DController target)
    {
        foreach (var entry in currentTargetsAndWeight)
            if (ReferenceEquals(entry.target, target)) return entry;
        return null;
    }

    /// Returns where the heroes' middle is now, for other code that guides the camera.
    public static Vector3 FindCurrentPlayersCenterPoint(bool usePlayerPath, bool nobodyOnCamMeanTakeCameraPos) =>
        singleton.FindCenter(usePlayerPath, nobodyOnCamMeanTakeCameraPos, computeWeight: false);

    Vector3 FindCenter(bool usePlayerPath, bool nobodyOnCamMeanTakeCameraPos, bool computeWeight)
    {
        if (targetControllers.Count == 1) return PlaceOf(targetControllers[0]);
        var spawned = PlayerNetSpawner.SpawnedPlayers;
        bool anybody = targetControllers.Count > 0, nobodyOnCam = !anybody || CountOffCamera() >= targetControllers.Count;
        if (nobodyOnCam && nobodyOnCamMeanTakeCameraPos || !anybody && spawned.Count == 0) return Transform.Position.Flat().WithZ(0);
        return Middle(anybody ? (IReadOnlyList<Custom2DController>)targetControllers : spawned, usePlayerPath && CameraPath.UseCameraPath, nobodyOnCam, computeWeight);
    }

    Vector3 Middle(IReadOnlyList<Custom2DController> characters, bool weighted, bool nobodyOnCam, bool computeWeight)
    {
        Vector2 sum = default, plainSum = default;
        float weights = 0;
        int count = 0;
        for (int i = 0; i < characters.Count; i++)
        {
            var character = characters[i];
            if (character == null) continue;
            float weight = !nobodyOnCam && IsOffCamera(character) ? OFF_CAM_PLAYER_WEIGHT_MALUS : 1;
            if (weighted)
            {
                var entry = WeightEntryOf(character);
                if (entry is not null && computeWeight)
                {
                    float goal = character == farthestTargetController ? 2 * (characters.Count - 1) + 1 : weight * notFarthestPlayerWeight;
                    entry.weight = Blend(entry.weight, goal, TimeManager.SpecialDeltaTime * changePlayerWeightSpeed);
                }
                weight = entry is null ? 1 : entry.weight;
            }
            var place = PlaceOf(character).Flat();
            sum += place * weight;
            weights += weight;
            plainSum += place;
            count++;
        }
        if (count == 0) return Transform.Position.Flat().WithZ(0);
        return (weights > 0 ? sum / weights : plainSum / count).WithZ(0);
    }

    static Vector3 PlaceOf(Custom2DController character)
    {
        if (GlobalParam.GlobalGameParam.underworldSoulCameraFocus && character is PlayerControllerCustom hero && hero.underworldSoul != null)
            return hero.underworldSoul.Transform.Position.Flat().WithZ(0);
        return character.GetTransformPosition();
    }
}
