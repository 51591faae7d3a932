namespace Common.Kit.Characters.Fashion;

/// <summary>The player's doll. The child dresses it and chooses its poses.</summary>
public sealed class FashionShowPlayer : FashionShowParticipant
{
    static readonly string[] reactionsOnEquipItem = ["cheer", "laugh", "jump"];

    static readonly string[] equipReactCorrectSounds = ExclamationPlayer.GetSoundsArray(ExclamationType.DELIGHT, 5),
        equipReactIncorrectSounds = ExclamationPlayer.GetSoundsArray(ExclamationType.THOUGHTFUL, 6);

    string? previousReaction, previousSound;
    PlayingSound? speaking;

    /// <summary>A pose is asked for, and the time for it starts.</summary>
    public event Action<FashionCharacterPoseData>? OnNeedSetNextPose;

    /// <summary>The cloud that shows the show's theme while the doll is being dressed; null where nobody dresses it.</summary>
    public RecipeWishCloud? recipeWishCloud { get; init; }

    /// <summary>The cloud that shows the pose that is asked for.</summary>
    public EmojiCloud? poseTaskWishCloud { get; set; }

    public static FashionShowPlayer AddTo(Node parent, RecipeWishCloud? category = null) =>
        AddTo(parent, new FashionShowPlayer { recipeWishCloud = category });

    /// <summary>Shows the saved look of the doll that the child has brought.</summary>
    public void Init() => dollsSkinController.SetSkinIndex(MainGameController.Instance?.currentDollSkin ?? 0);

    public string GetCurrentSkinByType(ItemType itemType) => dollsSkinController.GetCurrentSkinByItemType(itemType);

    /// <inheritdoc cref="FashionShowParticipant.ImmediateEquipChangeItem"/>
    public void ImmediateEquipItem(FashionChangeItemData item) => ImmediateEquipChangeItem(item);

    /// <summary>Lets the doll cheer at a thing that suits the show, and sound doubtful about any other.</summary>
    public void ReactOnEquip(FashionChangeItemData item)
    {
        var suits = item.HasContainCategory(ShowTaskData.FashionCategory);
        if (suits && !reactionsOnEquipItem.Contains(animationController.CurrentAnimation))
        {
            previousReaction = reactionsOnEquipItem.PickRandomExcluding(previousReaction)!;
            animationController.SetAnimation(previousReaction, loop: false, Idle);
        }
        previousSound = (suits ? equipReactCorrectSounds : equipReactIncorrectSounds).PickRandomExcluding(previousSound)!;
        speaking?.Stop();
        speaking = AudioController.PlaySound(previousSound, StreamGroup.EXCLAMATIONS);
    }

    public override void StartPerformance()
    {
        SetNextPerformanceData();
        OnNeedSetNextPose?.Invoke(CurrentNeedPoseData!);
    }

    /// <summary>Asks for the next pose because the time is over; the missed one doesn't count.</summary>
    public void FailFashionPoseByTimer()
    {
        SetNextPerformanceData();
        AskForPose();
    }

    public void ShowCloudToNeedSetPose(Node icon)
    {
        icon.SetParent(poseTaskWishCloud!.Emoji.Node, keepPlace: false);
        (icon.Position, icon.Scale) = (Vector2.Zero, Vector2.One);
        poseTaskWishCloud.Show(Array.Empty<EmojiReactionData>());
    }

    public void HideCloudNeedSetPose() => poseTaskWishCloud!.Hide();

    public void SetNeedItemCategorySprite(Picture sprite) => recipeWishCloud!.SetWishImage(sprite);

    public void ShowCloudNeedItemCategory() => recipeWishCloud!.Show();

    public void HideCloud() => recipeWishCloud!.Hide();

    void AskForPose()
    {
        if (HasMorePoses) OnNeedSetNextPose?.Invoke(CurrentNeedPoseData!);
    }

    void Compare(FashionCharacterPoseData pose)
    {
        if (pose == CurrentNeedPoseData) CorrectFashionPose();
    }

    void GoOn(FashionCharacterPoseData pose) => AskForPose();

    protected override void OnEnable()
    {
        base.OnEnable();
        OnEquipItem += ReactOnEquip;
        OnSetToFashionPose += Compare;
        OnCompleteFashionPose += GoOn;
    }

    protected override void OnDisable()
    {
        OnEquipItem -= ReactOnEquip;
        OnSetToFashionPose -= Compare;
        OnCompleteFashionPose -= GoOn;
    }
}
