namespace Common.Kit.Characters.Fashion;

/// <summary>One of the two dolls that compete: it wears things, takes the poses of its task one after the other, and is marked.</summary>
public abstract class FashionShowParticipant : FashionShowCharacter, IFashionCharacterParticipantEquip
{
    const string idleAnimation = "idle_0";

    static readonly string[] reactionOnCompletePerformance = ["cheer", "jump", "laugh"];

    /// <summary>Seconds for which the doll holds a finished pose before it idles.</summary>
    static readonly FloatRange timeToShowPose = new(0.2f, 0.6f);

    readonly List<FashionChangeItemData> putOnData = [];
    readonly List<FashionCharacterPoseData> takenPoses = [];
    FashionCharacterPoseData? currentPose;

    public event Action<FashionChangeItemData>? OnEquipItem;
    public event Action<FashionCharacterPoseData>? OnSetToFashionPose, OnCompleteFashionPose;

    /// <summary>The last pose is over. What the doll does next is its thanks to the audience.</summary>
    public event Action? OnCompleteAllFashionPose;
    public event Action? OnCompletePerformance;

    public FashionShowTaskData ShowTaskData { get; } = new();

    /// <summary>The index of the present pose in the task; -1 until the first one is asked.</summary>
    public int CurrentIndexPose { get; private set; } = -1;

    /// <summary>The pose that is asked for now.</summary>
    public FashionCharacterPoseData? CurrentNeedPoseData { get; private set; }

    /// <summary>The things that the doll wears, at most one of each category.</summary>
    public IReadOnlyList<FashionChangeItemData> PutOnData => putOnData;

    public IReadOnlyList<FashionCharacterPoseData> TakenPoses => takenPoses;

    /// <summary>The mark that the last judge gave.</summary>
    public float FashionPoints { get; set; }

    public int CorrectFashionPoseCount { get; private set; }

    protected bool HasMorePoses => CurrentIndexPose < ShowTaskData.PosesParticipantData.Count;

    public abstract void StartPerformance();

    /// <summary>Puts a thing on. One that the doll wears already is ignored.</summary>
    public virtual void EquipChangeItem(FashionChangeItemData fashionChangeItemData, string itemSkin, ItemType itemType)
    {
        if (putOnData.Contains(fashionChangeItemData)) return;
        EquipChangeItem(itemSkin, itemType);
        ImmediateEquipChangeItem(fashionChangeItemData);
        OnEquipItem?.Invoke(fashionChangeItemData);
    }

    /// <summary>Notes a thing that the doll wears already.</summary>
    public void ImmediateEquipChangeItem(FashionChangeItemData item)
    {
        if (putOnData.Contains(item)) return;
        if (putOnData.Find(other => other.ChangeCategory == item.ChangeCategory) is { } before) putOnData.Remove(before);
        putOnData.Add(item);
    }

    public void Idle() => animationController.SetAnimation(idleAnimation, loop: true, randomFrame: true);

    /// <summary>Moves the doll into a container, which decides its size.</summary>
    public void SetToPosContainer(Node container)
    {
        Node.SetParent(container, keepPlace: false);
        (Node.Position, Node.Scale) = (Vector2.Zero, Vector2.One);
    }

    public void SetNextPerformanceData()
    {
        CurrentIndexPose++;
        if (HasMorePoses) CurrentNeedPoseData = ShowTaskData.PosesParticipantData[CurrentIndexPose];
        else CompletePerfomance();
    }

    public void SetFashionPose(FashionCharacterPoseData pose)
    {
        currentPose = pose;
        takenPoses.Add(pose);
        OnSetToFashionPose?.Invoke(pose);
        animationController.SetAnimation(pose.AnimationReferenceAsset, loop: false, CompleteFashionPose, breakIfCurrent: true);
    }

    public void CompleteFashionPose() => Run(async () =>
    {
        await Delay.Seconds(Chance.Range(timeToShowPose.Min, timeToShowPose.Max));
        Idle();
        SetNextPerformanceData();
        OnCompleteFashionPose?.Invoke(currentPose!);
    });

    public void CompletePerfomance()
    {
        OnCompleteAllFashionPose?.Invoke();
        animationController.SetAnimation(Chance.Pick(reactionOnCompletePerformance), loop: true, () =>
        {
            Idle();
            OnCompletePerformance?.Invoke();
        }, breakIfCurrent: true);
    }

    public void CorrectFashionPose() => CorrectFashionPoseCount++;

    protected override void OnEnable() => Idle();
}
