// Turns a live skeleton's clips into frames, once, when the game is built.
public partial class CustomAnimator
{
    SkeletonPose PoseToBake
    {
        get
        {
            if (skeletonAnimator == null) skeletonAnimator = Get<SkeletonRenderer>();
            return skeletonAnimator == null ? null : skeletonAnimator.Pose;
        }
    }

    /// Bakes every clip, and counts the frames and their points.
    public void ParseAllSkeletonData(out int frameDataCount, out int verticesCount)
    {
        frameDataCount = verticesCount = 0;
        if (PoseToBake is not { } pose) return;
        allAnimsData.boneNamesIndex.Clear();
        foreach (var bone in pose.Bones)
            if (IsSaved(bone)) allAnimsData.boneNamesIndex[bone.Definition.name] = allAnimsData.boneNamesIndex.Count();

        var clips = pose.Skeleton.clips;
        var baked = new FrameData[clips.Count][];
        Parallel.For(0, baked.Length, i => baked[i] = Bake(new(pose.Skeleton) { Skin = pose.Skin }, clips[i], new()));
        foreach (var (clip, frames) in clips.Zip(baked))
        {
            allAnimsData.data[clip.Name] = new() { allFramesData = frames };
            frameDataCount += frames.Length;
            foreach (var frame in frames) verticesCount += frame.verticeCountChange ? frame.triangleModifiedMesh.VertexCount : frame.vertices.Length;
        }
    }

    bool IsSaved(LiveBone bone) => Array.IndexOf(bonesToSave, bone.Definition.name) >= 0;

    FrameData[] Bake(SkeletonPose pose, Clip clip, Mesh mesh)
    {
        bool whole = allMeshesAreSaved || forceMeshSaveClip.Contains(clip.Name), colored = Array.IndexOf(animToSaveVertexColor, clip.Name) >= 0;
        var frames = new List<FrameData>();
        Mesh last = null;                                          // the latest mesh that was kept whole
        for (float time = 0; time <= clip.length; time += CurrentFrameDuration)
        {
            pose.Reset();
            pose.Apply(clip, time);
            PoseMesh.Write(pose, mesh);
            var frame = new FrameData { bones = BakeBones(pose) };
            if (!whole && last != null && HasSameTriangles(mesh, last))
            {
                frame.vertices = HalfHelper.ToHalfVector2Array(mesh.Vertices.ToArray());
                frame.lastFrameIndexWithVerticeChange = frames[^1].lastFrameIndexWithVerticeChange;
            }
            else
            {
                last = frame.triangleModifiedMesh = new Mesh();
                last.CopyFrom(mesh);
                last.SetColors([]);
                frame.verticeCountChange = true;
                frame.lastFrameIndexWithVerticeChange = (short)frames.Count;
            }
            if (colored)
            {
                frame.colorChange = true;
                frame.vertexColor = mesh.Colors.ToArray();
                frame.lastFrameIndexWithColorChange = (short)frames.Count;
            }
            frames.Add(frame);
        }
        return frames.ToArray();
    }

    // Compares the texture coordinates too: if a drawing was swapped for another with just as many triangles, nothing else differs.
    static bool HasSameTriangles(Mesh mesh, Mesh last) =>
        mesh.VertexCount == last.VertexCount && mesh.Triangles.SequenceEqual(last.Triangles) && mesh.Uv.SequenceEqual(last.Uv);

    CustomBoneFloat[] BakeBones(SkeletonPose pose)
    {
        var bones = new CustomBoneFloat[allAnimsData.boneNamesIndex.Count()];
        foreach (var bone in pose.Bones)
            if (IsSaved(bone)) bones[allAnimsData.boneNamesIndex[bone.Definition.name]] = new(bone.PlaceInSkeleton.X, bone.PlaceInSkeleton.Y, bone.AngleInSkeleton, bone.ScaleInSkeleton.X, bone.ScaleInSkeleton.Y);
        return bones;
    }

    public void RegisterInitialMesh()
    {
        if (PoseToBake is not { } pose) return;
        pose.Reset();
        allAnimsData.initialMesh = new Mesh();
        PoseMesh.Write(pose, allAnimsData.initialMesh);
    }

    /// Copies the meshes of all frames into plain arrays, because only these arrays are stored with the frames.
    public void SerializeAllMeshes()
    {
        foreach (var clip in allAnimsData.data.Values)
            foreach (var frame in clip.allFramesData)
                if (frame.triangleModifiedMesh is { } mesh)
                {
                    frame.serializedMeshVertices = mesh.Vertices.ToArray();
                    frame.serializedMeshUvs = mesh.Uv.ToArray();
                    frame.serializedMeshTriangles = mesh.Triangles.ToArray();
                }
    }
}
