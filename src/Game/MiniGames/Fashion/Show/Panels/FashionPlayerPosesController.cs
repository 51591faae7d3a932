/*
 * Links the player, the panel and the thought cloud through events while it is enabled. A request
 * for a pose puts its icon into the cloud and starts a countdown, a pose that the doll takes ends
 * it, and a countdown that runs out is reported to the player as a failure. The icons are made
 * once and kept for reuse, and current is the one last asked for.
 */
namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>Asks the child for one pose after the other, each for a limited time, and lets the doll take what the child chooses.</summary>
sealed class FashionPlayerPosesController : Component
{
    /// <summary>The seconds for one pose: enough for a child that waits for the hand and then copies it.</summary>
    const float timeToPose = 15;

    readonly List<FashionPoseTaskIcon> icons = [];
    FashionPoseTaskIcon? current;
    Routine? timer;

    public required FashionShowPlayer player { get; init; }
    public required FashionCharacterPosesPanel fashionCharacterPosesPanel { get; init; }

    public IReadOnlyList<FashionPoseTaskIcon> poseTaskIcons => icons;

    protected override void OnPlaced()
    {
        if (icons.Count > 0) return;
        foreach (var pose in FashionCharacterPoseData.All)
        {
            var node = Node.Add($"Task{pose.ID}");
            node.Active = false;
            icons.Add(node.Add(new FashionPoseTaskIcon(pose)
            {
                iconImage = node.Add("Doll").Add(new Sprite { SortingOrder = ShowDepth.Cloud + 1 }),
                pulsingEffectObject = node.Add(new TweenEffectObject(new Pulsing { Count = 1, Delay = 0, Loop = false })),
            }));
        }
    }

    protected override void OnEnable()
    {
        player.OnNeedSetNextPose += Ask;
        player.OnSetToFashionPose += Answer;
        player.OnCompleteAllFashionPose += player.HideCloudNeedSetPose;
        fashionCharacterPosesPanel.OnSelectCharacterPose += player.SetFashionPose;
    }

    protected override void OnDisable()
    {
        player.OnNeedSetNextPose -= Ask;
        player.OnSetToFashionPose -= Answer;
        player.OnCompleteAllFashionPose -= player.HideCloudNeedSetPose;
        fashionCharacterPosesPanel.OnSelectCharacterPose -= player.SetFashionPose;
    }

    void Ask(FashionCharacterPoseData pose)
    {
        if (current != null)
        {
            current.Node.SetParent(Node, keepPlace: false);
            current.Node.Active = false;
        }
        current = icons.First(icon => icon.CharacterPoseData == pose);
        current.Node.Active = true;
        player.ShowCloudToNeedSetPose(current.Node);
        AudioController.PlaySound("wish");
        current.PlayPulse();
        StartTimerCurrentTask();
    }

    /// <summary>
    /// The pose isn't compared with the wanted one here: a wrong one ends the countdown just as a
    /// right one does.
    /// </summary>
    void Answer(FashionCharacterPoseData pose)
    {
        player.HideCloudNeedSetPose();
        StopTimer();
    }

    public void StartTimerCurrentTask()
    {
        timer?.Stop();
        // The fade lasts as long as the countdown, so half the opacity is left after 7.5 seconds.
        // There must be a current icon, which Ask sets before it calls this.
        current!.FillOutImage(timeToPose);
        timer = Run(Count());

        IEnumerator Count()
        {
            yield return Wait.Seconds(timeToPose);
            // Stopping comes before the report, so a countdown that the player's reaction might
            // start at once isn't stopped here.
            StopTimer();
            player.FailFashionPoseByTimer();
        }
    }

    public void StopTimer()
    {
        timer?.Stop();
        current?.ResetFillOut();
    }
}
