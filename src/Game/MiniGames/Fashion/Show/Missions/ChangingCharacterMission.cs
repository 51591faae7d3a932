using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>Lets the child dress its doll for the theme, one part of the look after the other.</summary>
sealed class ChangingCharacterMission(ActionCamera actionCamera, FashionShowPlayer fashionShowPlayer) : MissionBase
{
    FashionShowStateController states = null!;
    FashionShowPanelsController panels = null!;
    FashionShowCharacterEquiperService equiper = null!;
    FashionShowChangingRoomState room = null!;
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
        panels.ApplyButton.OnClicked += ConfirmCategory;
    }

    protected override void OnDisable()
    {
        panels.ChangingCategoriesPanel.OnSelectedChangingCategory -= BeginCategory;
        panels.ChooseItemsPanel.OnSelectChangingItem -= PutOn;
        panels.ApplyButton.OnClicked -= ConfirmCategory;
    }

    protected override void Mission()
    {
        states.SetState(FashionState.ChangingRoom);
        fashionShowPlayer.SetToPosContainer(room.playerPointContainer);
        ShowCategories();
    }

    void ShowCategories()
    {
        AudioController.PlaySound("sfx_side_panel_appearance");
        panels.ChangingCategoriesPanel.PanelMover.ShowPanel();
    }

    void BeginCategory(FashionChangeCategory category)
    {
        panels.ChangingCategoriesPanel.PanelMover.HidePanel();
        panels.ChooseItemsPanel.ShowButtonsType(category);
        panels.ChooseItemsPanel.PanelMover.ShowPanel();
        if (category == FashionChangeCategory.Brows) // glasses would hide the brows; the doll gets hers back after the show
            fashionShowPlayer.dollsSkinController.HideSkin([(int)LookEntry.Glasses], hide: true);
        hasChosen = false;
        SelectWorn(category);
        actionCamera.MoveByPreset(room.GetCameraPresetByCategory(category));
        fashionShowPlayer.ShowCloudNeedItemCategory();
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

    void ConfirmCategory()
    {
        fashionShowPlayer.HideCloud();
        panels.ChooseItemsPanel.PanelMover.HidePanel();
        panels.ChangingCategoriesPanel.CompleteSelectItemInCurrentCategory(forGood: hasChosen);
        _applyButtonIsShown = false;
        panels.ApplyButton.Hide();
        actionCamera.MoveByPreset(room.defaultCameraPreset);
        if (!panels.ChangingCategoriesPanel.IsCompleteAllCategory)
        {
            ShowCategories();
            return;
        }
        CustomAnalyticsService.SendMinigameStepByCurrentScene(FashionShowAnalyticGameStep.ChangePlayer);
        End();
    }
}
