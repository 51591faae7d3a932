namespace Common.Kit.Characters.Fashion;

/// <summary>The rival. It takes all poses of its task by itself, every second one a little different from what was asked.</summary>
public sealed class FashionShowEnemy : FashionShowParticipant
{
    const float BetweenPoses = 2;

    /// <summary>Adds a rival whose skin and eyes are always the same, so that children recognise it from the popup.</summary>
    public static FashionShowEnemy AddTo(Node parent)
    {
        var enemy = AddTo(parent, new FashionShowEnemy());
        enemy.dollsSkinController.Equip(SkinNames.Write("head", "middle"), ItemType.Skin);
        enemy.dollsSkinController.Equip(SkinNames.Write("iris", "iris_1"), ItemType.Eyes);
        return enemy;
    }

    public override void StartPerformance()
    {
        SetNextPerformanceData();
        SetFashionPose(CurrentNeedPoseData!);
    }

    void Judge(FashionCharacterPoseData pose)
    {
        if (Utils.RandomBool()) CorrectFashionPose();
    }

    void GoOn(FashionCharacterPoseData pose)
    {
        if (HasMorePoses) Run(TakeNextPose);
    }

    async Task TakeNextPose()
    {
        await Delay.Seconds(BetweenPoses);
        SetFashionPose(CurrentNeedPoseData!);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        OnSetToFashionPose += Judge;
        OnCompleteFashionPose += GoOn;
    }

    protected override void OnDisable()
    {
        OnSetToFashionPose -= Judge;
        OnCompleteFashionPose -= GoOn;
    }
}
