namespace Brondelix.Content;

/// The texts of the photo mode, and what players are told about their photos.
public sealed class PhotoWords : Glossary
{
    protected override string Lines => """
        Photo/Photo | Photo | Photo | Фото | 写真 | 사진 | 拍照 | 拍照
        Photo/Take | Click! | Clic ! | Щёлк! | パシャ！ | 찰칵! | 咔嚓！ | 喀嚓！
        Photo/Zoom | Zoom | Zoom | Ближе | 近づく | 가까이 | 拉近 | 拉近
        Photo/Roll | Tilt | Pencher | Наклон | かたむける | 기울이기 | 倾斜 | 傾斜
        Photo/Dress | Dress up | Déco | Стиль | かざる | 꾸미기 | 装扮 | 裝扮
        Photo/Reset | Start over | À zéro | Сброс | やり直す | 처음부터 | 重新来过 | 重新來過
        Photo/None | None | Sans | Нет | なし | 없음 | 无 | 無
        Photo/Exposure | Light | Lumière | Свет | 明るさ | 밝기 | 亮度 | 亮度
        Photo/Filter | Colours | Couleurs | Цвета | 色合い | 색감 | 滤镜 | 濾鏡
        Photo/Strength | Strength | Intensité | Сила | 強さ | 세기 | 强度 | 強度
        Photo/Frame | Frame | Cadre | Рамка | フレーム | 액자 | 边框 | 邊框
        Photo/Logo | Stamp | Cachet | Штамп | スタンプ | 도장 | 印章 | 印章
        Photo/ResetCamera | Reset camera | Vue du début | Вернуть камеру | カメラをもどす | 카메라 되돌리기 | 还原镜头 | 還原鏡頭
        Photo/ResetSettings | Clear everything | Enlever la déco | Убрать всё | かざりをはずす | 꾸밈 지우기 | 去掉装扮 | 去掉裝扮
        Photo/Keep | Keep | Garder | Сохранить | とっておく | 간직하기 | 保存 | 儲存
        Photo/Share | Share | Partager | Поделиться | 共有 | 공유 | 分享 | 分享
        Photo/Discard | Throw away | Jeter | Выбросить | すてる | 버리기 | 丢弃 | 丟棄
        Photo/Shared | Ready to send. You'll find it here:\n{PLACE} | Elle est prête à partir. Tu la trouveras ici :\n{PLACE} | Можно отправлять. Снимок лежит здесь:\n{PLACE} | 送る準備ができました。場所はここです：\n{PLACE} | 보낼 준비가 됐어요. 여기에 있어요:\n{PLACE} | 可以发给朋友了。照片在这里：\n{PLACE} | 可以傳給朋友了。照片在這裡：\n{PLACE}
        Photo/Lost | The photo couldn't be saved. Is the disk full? | Impossible d'enregistrer la photo. Le disque est-il plein ? | Снимок не сохранился. Диск заполнен? | 写真を保存できませんでした。ディスクに空きはありますか？ | 사진을 저장하지 못했어요. 디스크가 가득 찼나요? | 照片没存上。磁盘满了吗？ | 照片沒存成功。磁碟滿了嗎？
        Mobile/SavePhoto | It's hanging in your pictures: {0} | Elle est dans tes images : {0} | Снимок среди твоих картинок: {0} | 写真フォルダーに保存しました：{0} | 사진 폴더에 저장했어요: {0} | 已存入图片文件夹：{0} | 已存入圖片資料夾：{0}
        """;
}
