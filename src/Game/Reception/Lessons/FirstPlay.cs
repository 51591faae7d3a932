using Common.Kit.Lessons;
using Game.Reception.Hub;
using Game.Reception.Hub.QuickEntry;
using Game.Reception.Salon;
using static Common.Kit.Lessons.TutorialSteps;

namespace Game.Reception.Lessons;

/// <summary>
/// The lessons of the first floor, step by step: a doll of one's own, a seat for her, the first ball, the first game, the next ball.
/// </summary>
sealed class FirstPlay
{
    const float MasterComes = 4.4f, Admired = 1.6f;

    /// <summary>
    /// The point of a master's ball at which the hand points, beside the middle, so that the hand doesn't cover the picture on the ball.
    /// </summary>
    static readonly Vector2 ballMiddle = new(0.8f, 1.5f);

    /// <summary>The middle of the view at the sofa, and the place of a doll beside it.</summary>
    static readonly Vector2 lounge = new(7.8f, SalonLayout.Hall.CameraY), besideSofa = new(5.6f, 16.3f);

    static readonly float rightmost = SalonLayout.Room(CabinetType.BARBER).Middle;

    readonly Node root;
    readonly ScriptsController floor;
    readonly TestDollCreate creation;
    readonly Node lessons;
    readonly MasterBallController nails, fitting;
    readonly QuickEntryGameController? quickEntry;
    NewFingerTutorial lesson = null!;

    FirstPlay(Node root, ScriptsController floor)
    {
        (this.root, this.floor) = (root, floor);
        lessons = root.Add("Lessons");
        creation = root.GetBelow<TestDollCreate>()!;
        quickEntry = root.GetBelow<QuickEntryGameController>();
        nails = BallOf(CabinetType.NAILS);
        fitting = BallOf(CabinetType.FITTING);
    }

    MasterBallController BallOf(CabinetType cabinet) =>
        root.AllBelow<MasterBallController>().First(ball => ball.GetCabinetType() == cabinet);

    /// <summary>Adds the lessons. Called when everything else of the floor is built.</summary>
    public static void AddTo(Node root, ScriptsController floor)
    {
        var play = new FirstPlay(root, floor);
        var home = root.Find("Home")!.GetBelow<Button>()!;
        if (NewFingerTutorial.Saved != Finish) play.AddFirstLesson();
        if (!TutorialForFittingRoom.IsFinished) play.AddFittingLesson(home);
        home.Node.Add(new TutorialElevatorBackButton { backButton = home });
    }

    LessonHand AddHand(float scale) => lessons.Add("Hand").Add(new LessonHand { Scale = scale });

    LessonStage AddStage(Vector2 view, Vector2? place = null) => lessons.Add("Stage").Add(new LessonStage { View = view, Place = place });

    void AddFirstLesson()
    {
        lesson = lessons.Add("Reception")
            .Add(new NewFingerTutorial
            {
                Steps = [.. MakeDoll(), .. SeatDoll(), .. OpenNails()], tutorialMask = TutorialMask.AddTo(root),
                finger = AddHand(1)
            });
        lesson._tutorialReceptionLook = lesson.Node.Add(new TutorialReceptionLook
        {
            _beginCameraPos = lounge with { X = rightmost }, _endCameraPos = lounge, _fingerTutorial = lesson, _clickLocker = AddLocker(),
        });
        lesson.Node.Add(new TutorialReceptionAnalyticsSender
        {
            _newFingerTutorial = lesson,
            analyticsEventByIndexTutors = [new(2, AnalyticTutorialStep.BuyDoll), new(5, AnalyticTutorialStep.CustomDoll),
                new(7, AnalyticTutorialStep.Sofa)],
        });
        creation.OnShown += SellOnlyWhatIsTaught;
    }

    Node AddLocker()
    {
        var locker = root.AddCanvas("Look", order: 880).Node;
        locker.AddFilling("Locker").Node.Add(new Image { Tint = Color.Clear });
        return locker;
    }

    Button CommonPrice => creation.BuyButtons[^1].Button;

    bool HasDoll => floor.dollListController.Dolls.Count > 0;

    /// <summary>
    /// Locks all prices but the one that the lesson teaches to pay, so that the first diamonds are enough for the ball, too. A child that
    /// likes the doll as it is may buy it at once.
    /// </summary>
    void SellOnlyWhatIsTaught()
    {
        if (lesson.IsFinished) return;
        var prices = new DollButtonsController([.. creation.BuyButtons.Select(price => price.Button)]);
        prices.OffButtons();
        if (HasDoll) return;
        Afford(creation.BuyButtons[^1].Billing);
        prices.ActivateButton(creation.BuyButtons.Count - 1);
    }

    IEnumerable<Step> MakeDoll()
    {
        var roster = floor.dollListController;
        Step open = new(ShowBottomPanel)
        {
            fingerAnimation = TutorialAnimations.Tap_Down, NeedFade = true,
            targetPosition = () => roster.Panel.Button.Node, IsDone = () => roster.Panel.IsShowPanel,
        };
        open.prestateEvent += ResetSaves.RememberDiamonds;
        yield return open;

        // A child that leaves the lesson after buying the doll finds it again, and goes on with it.
        FingerPlace? Slot() => At(roster.FreeSlot?.Shadow.Node);
        Pointing? ToCreation() => creation.Canvas.Active ? null
            : roster.Panel.IsShowPanel
                ? new(TutorialAnimations.Tap_Down, Slot()!.Value) : new(TutorialAnimations.Tap_Down, roster.Panel.Button.Node);
        yield return new(ClickToCreateFirstDoll)
        {
            fingerAnimation = TutorialAnimations.Tap_Down, targetPosition = Slot,
            Detour = ToCreation, IsDone = () => creation.Canvas.Active || HasDoll
        };

        // This step is done at once, because the doll to dress stands there when the creation opens.
        yield return new(ClickToCreateCommonDoll) { Detour = ToCreation, IsDone = () => creation.Canvas.Active || HasDoll };

        Step dice = new(ClickToRandomSkin)
        {
            fingerAnimation = TutorialAnimations.Tap_Up,
            targetPosition = () => At(creation.Board.Find("Dice")), Detour = ToCreation, IsDone = () => HasDoll
        };
        yield return dice;
        Step dress = new(TapToSkin)
        {
            fingerAnimation = TutorialAnimations.Tap_Up, targetPosition = SomethingToWear, Detour = ToCreation,
            timeForNextState = 1, IsDone = () => HasDoll
        };
        yield return dress;
        creation.Creator.OnDressed += () =>
        {
            if (lesson.CurrentStep is ClickToRandomSkin or TapToSkin) lesson.SetNextState();
        };

        yield return new(CompleteSkin)
        {
            fingerAnimation = TutorialAnimations.Tap_Up, targetPosition = () => CommonPrice.Node,
            Detour = ToCreation, IsDone = () => HasDoll
        };
    }

    /// <summary>Lowers the price to what the child has, so that the lesson can go on whatever was spent before.</summary>
    static void Afford(ResourceBilling billing) =>
        billing.Price = Math.Min(billing.Price, ResourceSystem.GetResource(billing.ResourceType).Count);

    /// <summary>The place of a dress that is in view and not worn yet.</summary>
    FingerPlace? SomethingToWear()
    {
        var worn = creation.Doll.GetCurrentSkinByItemType(ItemType.Dress);
        var dress = creation.Creator.Items[ItemType.Dress].FirstOrDefault(item => item.Skin != worn
            && ((FingerPlace)item.ItemButton.Node).IsReachable);
        return At(dress?.ItemButton.Node);
    }

    static FingerPlace? At(Node? thing) => thing == null ? null : new(thing, default);

    IEnumerable<Step> SeatDoll()
    {
        yield return new(SwipeAvatarToWorld) { Detour = LessonSteps.BringOutDoll, IsDone = () => LessonStage.Doll != null };

        Step seat = new(SwipeToWishPosition)
        {
            Stage = AddStage(lounge, besideSofa), timeForStart = 1,
            Detour = () => LessonSteps.BringOutDoll() ?? LessonSteps.DragDollTo(LessonSteps.WishedBy(LessonStage.Doll)),
            IsDone = () => LessonStage.Doll is { IsOnTaker: true } doll
                && doll.GetCurrentTaker()?.WishTakerType == WishTakerType.SIT,
        };
        yield return seat;
    }

    IEnumerable<Step> OpenNails()
    {
        var view = new Vector2(nails.Room.Middle - 2.6f, SalonLayout.Hall.CameraY);
        floor.dollListController.TutorialPlace = new(nails.Room.Left - 1.2f, 16.6f);
        Step show = new(ShowFirstOpenZone);
        show.stateEvent += () => lesson.Run(ShowZone(view));
        yield return show;

        Step open = new(TapToIndicatorFirstZone)
        {
            fingerAnimation = TutorialAnimations.Tap_Up, NeedFade = true, Stage = AddStage(view),
            targetPosition = () => new(nails.Node, ballMiddle), IsDone = () => SaveManager.ActiveCabinet((int)CabinetType.NAILS),
        };
        open.stateEvent += () => Afford(nails.Node.Require<ResourceBilling>());
        open.endEvent += () =>
        {
            floor.dollListController.SetDollToWorldTutorial(MasterComes);
            nails.Master!.Add<TutorialMasterAction>().HiAnimation(MasterComes);
        };
        yield return open;

        var chair = LessonSteps.EntryOf(root, CabinetType.NAILS);
        yield return new(SwipeAvatarToPositionInFirstZone)
        {
            Stage = AddStage(view, floor.dollListController.TutorialPlace), timeForStart = MasterComes + 1,
            Detour = () => LessonSteps.BringOutDoll() ?? LessonSteps.DragDollTo(chair),
        };

        Step play = new(ABTest_QuickEntryGame_PlayButton_InFirstZone)
        {
            fingerAnimation = TutorialAnimations.Tap_Up, timeForStart = MasterComes + 1, Detour = LessonSteps.BringOutDoll,
            targetPosition = () => quickEntry!.playButton.Node, IsDone = () => quickEntry!.personsAvatarButtonsController.Node.Active,
        };
        play.stateEvent += () =>
        {
            quickEntry!.playButton.Node.Active = true;
            chair.Node.Require<Collider>().Enabled = false; // the button is the only way in
        };
        yield return play;
        Step enter = new(ABTest_QuickEntryGame_AvatarButton_InFirstZone)
        {
            fingerAnimation = TutorialAnimations.Tap_Up,
            targetPosition = FirstFace
        };
        enter.stateEvent += () => quickEntry!.personsAvatarButtonsController.personAvatarButtons[0].OnClicked += _ => lesson.SetNextState();
        yield return enter;
    }

    /// <summary>The place of the first face, or of the play button if the row of faces was closed again.</summary>
    FingerPlace? FirstFace()
    {
        var face = quickEntry!.personsAvatarButtonsController.personAvatarButtons[0].Node;
        return face.IsLive ? face : quickEntry.playButton.Node;
    }

    /// <summary>
    /// Waits until the doll has enjoyed her seat. Then the view goes on to the first ball, and the doll goes home until she is needed
    /// there.
    /// </summary>
    IEnumerator ShowZone(Vector2 view)
    {
        var doll = LessonStage.Doll;
        for (var rest = 0f; rest < Admired; rest += Time.Delta)
        {
            if (doll is { Node.IsLive: true, CompleteIndicator.Node.Active: true }) rest = 0;
            yield return null;
        }
        floor.dollListController.Panel.Hide(); // over the open row the view would stay, and the doll vanish before the child's eyes
        floor.cameraFollow.Stop();
        floor.cameraFollow.StartMove(view.X, view.Y, useTween: true, useClamp: true);
        yield return Wait.Seconds(1);
        yield return Wait.Until(() => doll is not { Node.IsLive: true, IsOnDraging: true }); // nobody vanishes from the child's hand
        if (doll is { Node.IsLive: true }) doll.Node.Require<Dolls.VisualAvatarController>().HideInTutorial();
        lesson.SetNextState();
    }

    void AddFittingLesson(Button home)
    {
        var view = new Vector2(fitting.Room.Middle, SalonLayout.Hall.CameraY);
        lessons.Add("Fitting").Add(new TutorialForFittingRoom
        {
            tutorialFinger = AddHand(1),
            BallStage = AddStage(view),
            PodiumStage = AddStage(view, new(fitting.Room.Left + 1.5f, 16)),
            _fittingScenePosition = new(fitting.Node, ballMiddle),
            ballResourceBilling = fitting.Node.Require<ResourceBilling>(),
            podium = LessonSteps.EntryOf(root, CabinetType.FITTING),
            backButton = home,
            QuickEntry = quickEntry,
        });
    }
}
