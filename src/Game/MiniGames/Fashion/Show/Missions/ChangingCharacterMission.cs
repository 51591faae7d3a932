using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>Lets the child dress its doll for the theme, one part of the look after the other.</summary>
sealed class ChangingCharacterMission(ActionCamera actionCamera, FashionShowPlayer fashionShowPlayer) : MissionBase
{
    const float SecondsToLookAgain = 1;

    /// <summary>The skins of the things that are laid aside.</summary>
    readonly Dictionary<ItemType, string> aside = [];

    FashionShowStateController states = null!;
    FashionShowPanelsController panels = null!;
    FashionShowCharacterEquiperService equiper = null!;
    FashionShowChangingRoomState room = null!;
    Hand touch = null!;
    bool _applyButtonIsShown, hasChosen;

    [Quack]
    public void Construct(FashionShowStateController stateController, FashionShowPanelsController panelsController,
        FashionShowCharacterEquiperService equiperService) =>
        (states, panels, equiper, room) = (stateController, panelsController, equiperService,
            stateController.GetState<FashionShowChangingRoomState>());

    protected override void OnEnable()
    {
        panels.ChangingCategoriesPanel.OnSelectedChangingCategory += BeginCategory;
        panels.ChooseItemsPanel.OnSelectChangingItem += PutOn;
        panels.ApplyButton.OnClicked += Confirm;
    }

    protected override void OnDisable()
    {
        panels.ChangingCategoriesPanel.OnSelectedChangingCategory -= BeginCategory;
        panels.ChooseItemsPanel.OnSelectChangingItem -= PutOn;
        panels.ApplyButton.OnClicked -= Confirm;
    }

    protected override void Mission()
    {
        states.SetState(FashionState.ChangingRoom);
        fashionShowPlayer.SetToPosContainer(room.playerPointContainer);
        touch = fashionShowPlayer.Node.Add(new Hand());
        touch.tapOn += Giggle;
        ShowCategories();
    }

    void Giggle()
    {
        fashionShowPlayer.animationController.SetAnimation("laugh", loop: false, fashionShowPlayer.Idle);
        ExclamationPlayer.Play(ExclamationType.LAUGH);
    }

    void ShowCategories()
    {
        AudioController.PlaySound("sfx_side_panel_appearance");
        panels.ChangingCategoriesPanel.PanelMover.ShowPanel();
    }

    void BeginCategory(FashionChangeCategory category)
    {
        HideApplyButton();
        panels.ChangingCategoriesPanel.PanelMover.HidePanel();
        panels.ChooseItemsPanel.ShowButtonsType(category);
        panels.ChooseItemsPanel.PanelMover.ShowPanel();
        Pointer.SeesAnew();
        if (category == FashionChangeCategory.Hair) LayAside(ItemType.Hat);
        if (category == FashionChangeCategory.Brows) LayAside(ItemType.Hat, ItemType.Glasses);
        hasChosen = false;
        SelectWorn(category);
        actionCamera.MoveByPreset(room.GetCameraPresetByCategory(category));
        fashionShowPlayer.ShowCloudNeedItemCategory();
    }

    /// <summary>Takes off what would hide the part of the look that is chosen now.</summary>
    void LayAside(params ReadOnlySpan<ItemType> things)
    {
        foreach (var type in things)
        {
            aside[type] = fashionShowPlayer.GetCurrentSkinByType(type);
            fashionShowPlayer.dollsSkinController.Equip(SkinVariant.Nothing, type);
        }
    }

    /// <summary>Selects the thing that the doll wears already, so that it can be kept.</summary>
    void SelectWorn(FashionChangeCategory category)
    {
        var skin = fashionShowPlayer.GetCurrentSkinByType(equiper.GetItemTypeByChangeType(category));
        if (!equiper.IsHasSkinInData(skin)) return;
        var item = equiper.GetDataBySkin(skin);
        panels.ChooseItemsPanel.ImmediateUnlockAndSelectButtonByData(item);
        ShowApplyButton();
        fashionShowPlayer.ImmediateEquipItem(item);
    }

    /// <summary>Puts a thing on. Taps on a list that is already leaving are ignored.</summary>
    void PutOn(FashionChangeItemData item)
    {
        if (!panels.ChooseItemsPanel.PanelMover.IsShown) return;
        hasChosen = true;
        equiper.EquipCharacter(fashionShowPlayer, item);
        AudioController.PlaySound("show-dress");
        Particles.Show(Effects.Sparkles with { Loops = false, Seconds = 0.5f, StartsFull = false },
            fashionShowPlayer.Node.WorldPosition + new Vector2(0, 3.5f), order: ShowDepth.Sign);
        ShowApplyButton();
    }

    void ShowApplyButton()
    {
        if (_applyButtonIsShown) return;
        _applyButtonIsShown = true;
        panels.ApplyButton.Show();
    }

    void HideApplyButton()
    {
        _applyButtonIsShown = false;
        panels.ApplyButton.Hide();
    }

    /// <summary>
    /// Ends a category, and with the last one the changing room. If nothing new was chosen in the last one, it may have been closed by
    /// mistake: the categories come back, and the room ends with another tap.
    /// </summary>
    void Confirm()
    {
        HideApplyButton();
        var categories = panels.ChangingCategoriesPanel;
        if (panels.ChooseItemsPanel.PanelMover.IsShown)
        {
            EndCategory();
            if (!categories.IsCompleteAllCategory || !hasChosen)
            {
                ShowCategories();
                if (categories.IsCompleteAllCategory) panels.ApplyButton.ShowByTimer(SecondsToLookAgain);
                return;
            }
        }
        categories.PanelMover.HidePanel();
        touch.ActivateCollider(false);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(FashionShowAnalyticGameStep.ChangePlayer);
        End();
    }

    void EndCategory()
    {
        fashionShowPlayer.HideCloud();
        foreach (var (type, skin) in aside) fashionShowPlayer.dollsSkinController.Equip(skin, type);
        aside.Clear();
        panels.ChooseItemsPanel.PanelMover.HidePanel();
        panels.ChangingCategoriesPanel.CompleteSelectItemInCurrentCategory(forGood: hasChosen);
        actionCamera.MoveByPreset(room.defaultCameraPreset);
    }
}
