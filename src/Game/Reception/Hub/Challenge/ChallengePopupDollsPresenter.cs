namespace Game.Reception.Hub.Challenge;

/// <summary>Shows the player's doll beside the rival who waits for her, or beside the shadow of an unknown one.</summary>
public sealed class ChallengePopupDollsPresenter : Component
{
    const int CanvasOrder = 700;
    const float DollSize = 0.62f, Beside = 272;

    internal static readonly StageArt Art = new("minigames/fashion/show");

    static readonly Vector2 panelSize = new(1180, 830), cardSize = new(500, 590);

    FashionShowPlayer _player = null!;
    FashionShowEnemy _enemy = null!;
    FashionShowCharacterEquiperService _equiper = null!;
    Node? _playerAnchor, _enemyAnchor;
    Node _enemySilhouette = null!, _challengeInactiveButton = null!, _challengeActiveButton = null!, panel = null!;

    public event Action? OnShowPopup, OnClosePopup;
    public static event Action? OnSShowPopup, OnSClosePopup;

    public required PanelMover _challengePopupPanel { get; init; }
    public required FadeImage _challengePopupFade { get; init; }

    /// <summary>Adds the popup. Its dolls are made when it opens for the first time, because floors have enough of their own.</summary>
    public static ChallengePopupDollsPresenter AddTo(Node root)
    {
        var canvas = root.AddCanvas("Duel popup", CanvasOrder).Node;
        var dim = canvas.AddCurtain(Color.Hex("#1A1048").WithAlpha(0));
        dim.Node.Active = false;
        var panel = canvas.AddImage("ui/panels/dialogue", size: panelSize, name: "Popup").Node;
        var presenter = canvas.Add(new ChallengePopupDollsPresenter
        {
            panel = panel, _challengePopupFade = canvas.Add(new FadeImage { Image = dim, TargetAlpha = 0.6f }),
            _challengePopupPanel = panel.Add(new PanelMover { ShowPosition = new(0, 10), HidePosition = new(0, 1600) }),
        });
        presenter._challengePopupPanel.OnHide += () => panel.Active = false; // in a tall window the panel would hang into view from above
        panel.Active = false;
        dim.Node.Add(new ClosesOnBack(presenter.HideChallengePopup)); // the dim is live while the popup is open
        return presenter;
    }

    void Build()
    {
        if (_playerAnchor != null) return;
        (_playerAnchor, _enemyAnchor) = (AddCard(-Beside, "duel-left", 60), AddCard(Beside, "duel-right", -60));
        (_player, _enemy) = (FashionShowPlayer.AddTo(_playerAnchor), FashionShowEnemy.AddTo(_enemyAnchor));
        _equiper = panel.Add<FashionShowCharacterEquiperService>();
        _enemySilhouette = AddSilhouette(_enemyAnchor);
        var versus = panel.AddImage(Art["versus"], new(0, 60), new Vector2(560, 460) * 0.46f);
        versus.TakesTouches = false;
        panel.AddCloseButton(HideChallengePopup, "CloseDuel");
        (_challengeInactiveButton, _challengeActiveButton) = (AddAction("Throw", "ui/buttons/pill-primary"),
            AddAction("Accept", "ui/buttons/pill-positive"));
    }

    /// <summary>Adds one half of the duel, behind round corners.</summary>
    Node AddCard(float x, string picture, float toMiddle)
    {
        const float scale = 0.72f;
        var card = panel.AddFrame(picture, new(x, 46), cardSize).Node;
        card.Add(new FrameMask { Radius = 48 });
        var ground = card.AddImage(Art[picture], new(-toMiddle * scale, 0), Picture.Load(Art[picture]).Size * scale);
        var anchor = card.AddStage("Anchor", new(0, -262)).Add("Doll");
        anchor.Scale = new(DollSize);
        ground.Node.Add(new Button()).Clicked += () => Wave(anchor);
        return anchor;
    }

    /// <summary>Lets the doll that was touched wave, be it a contestant or the unknown one.</summary>
    static void Wave(Node place)
    {
        if (place.GetBelow<FashionShowParticipant>(inactiveToo: false) is { } doll)
            doll.animationController.SetAnimation("wave", loop: false, doll.Idle);
        else place.GetBelow<PersonageAnimationController>()!.FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
    }

    /// <summary>
    /// Adds the figure of somebody who is still unknown. It is bright enough that its smile is seen: a black one would frighten.
    /// </summary>
    static Node AddSilhouette(Node place)
    {
        var silhouette = place.Add("Silhouette");
        var doll = silhouette.AddDoll(-1, front: true, size: 1);
        doll.Equip("front_hair/front_hair_28", ItemType.Hair); // white, as the tint darkens all colours
        doll.Equip("outfit/outfit_5", ItemType.Dress);
        (doll.Doll.Tint, doll.Doll.Mood) = (Color.Hex("#7E68EC"), "content");
        silhouette.Add("Question", new(0, 3.7f)).Add(new Sprite("icons/red-question-mark", 1)).Node.Scale = new(7);
        return silhouette;
    }

    Node AddAction(string name, string picture)
    {
        var button = panel.AddButton(picture, "ui/symbols/play", position: new(0, -332), size: new(370, 170), name: name);
        button.Node.Add(new ChallengePopupActionButton { _button = button, _popupPresenter = this });
        return button.Node;
    }

    public void ShowChallengePopup()
    {
        panel.Active = true;
        Build();
        RefreshButtonsState();
        AudioController.PlaySound("sfx_central_panel_appearance");
        _challengePopupFade.Fade();
        _challengePopupPanel.ShowPanel();
        OnShowPopup?.Invoke();
        OnSShowPopup?.Invoke();
    }

    public void HideChallengePopup()
    {
        if (!_challengePopupPanel.IsShown) return;
        _challengePopupFade.Unfade();
        _challengePopupPanel.HidePanel();
        OnClosePopup?.Invoke();
        OnSClosePopup?.Invoke();
    }

    public void RefreshButtonsState()
    {
        _challengeInactiveButton.Active = !ChallengeSessionData.IsChallengeActive;
        _challengeActiveButton.Active = ChallengeSessionData.IsChallengeActive;
    }

    /// <summary>Shows the waiting rival. It looks the same each time, and the show will bring the same one.</summary>
    public void ShowAcceptChallenge()
    {
        ShowChallengePopup();
        ShowPlayer();
        _enemySilhouette.Active = false;
        _enemy.Node.Active = true;
        _enemy.SetToPosContainer(_enemyAnchor!);
        if (ChallengeSessionData.HasEnemyGenerated)
        {
            foreach (var item in ChallengeSessionData.GetEnemyOutfit()) _equiper.EquipCharacter(_enemy, item);
            return;
        }
        _equiper.EquipCharacterRandomize(_enemy);
        ChallengeSessionData.SaveEnemyOutfit(_enemy.PutOnData);
    }

    public void ShowThrowChallenge()
    {
        ShowChallengePopup();
        ShowPlayer();
        _enemy.Node.Active = false;
        _enemySilhouette.Active = true;
    }

    void ShowPlayer()
    {
        _player.Node.Active = true;
        _player.Init();
        _player.SetToPosContainer(_playerAnchor!);
    }
}
