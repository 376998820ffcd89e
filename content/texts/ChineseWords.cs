using System.Text;

namespace Brondelix.Content;

/// Chinese is written without spaces. These are the words that the game's texts are made of, in both scripts, so that no line ends within one.
/// A missing word may be split between two lines, and nothing else happens.
static class ChineseWords
{
    const string Follow = "的了着著吧吗嗎呢啊啦们們里裡时時中后後处處上内內得过過到";           // belong to the word before them
    const string PrefixCharacters = "一二两兩三四五六七八九十百千几幾不没沒很更最第每哪这這那"; // belong to the word after them
    const int MaxWordLength = 5;
    const char Joiner = (char)LineBreaks.WordJoiner;

    static readonly HashSet<string> words = [.. """
        一個人 一无所知 一無所知 上一 上一位 上一盏 上一盞 上下 上下颠倒 上去 上次 上演 下一 下一位 下來 下来 下班 不知道 不进去 不進去 东西 丝绸 丟出去 丟掉 丟棄 丢弃 丢掉 个人
        中斷 举起来 之下 之前 之夜 乐队 买下 了解 云端 亮度 什么 什麼 仅此 今晚 从前 从头开始 从容 从没 任何 任意 任意鍵 任意键 份額 份额 伙伴 会动 伟大 伤害 但愿 但願 佈局 位址
        位置 余烬 使用 保存 保持 保留 保證 保证 俯冲 俯衝 個人 倒下 倒立 倒退 倒退鍵 借來 借来 借用 借腿 倾斜 偉大 停下 停不下來 停不下来 傳送 傷害 傾斜 僅此 儘管 儲存 先生
        先生火 光临 光脚 光腳 光臨 全屏 全螢幕 全部 关卡 关闭 其他 养颜 兼用 再來 再度 再打 再按 再来 再試 再试 再试一次 再骑 冒险 冒險 冲刺 冲过去 决定 准备 减半 出去 出品 出来
        出演 出租 出門 出门 击败 分享 分身 分辨 分辨率 切换 切換 刚才 删除 別動 別看 刨地 刪除 别动 别看 制作 前一关 前一關 前进 前進 剛才 剧终 劇終 加倍 加入 加速 单指 南瓜
        南瓜派 卡頓 卡顿 印刷 印章 即将 即將 卷进来 压住 原來 原来 去掉 双指 发现 发脾气 发送 变弱 变成 另一 另一个 另一個 另行 只剩 只愛 只有 只爱 只读 叫醒 可以 叶子 吊線 吊线
        名单 名單 向下 否则 否則 启程 吵醒 呼唤 呼喚 咔嚓 哼歌 售罄 唯讀 唱歌 啟程 喀嚓 喜欢 喜歡 喝汤 喝湯 單指 嚎叫 回來 回家 回来 回车 园丁 困难 困難 围巾 围裙 图片 圍巾
        圍裙 園丁 圖片 土豆 土豆泥 地下 地图 地圖 地址 地方 坐在 壓住 复活 外套 外面 多少 夜灯 夜燈 夢遊 夢遊者 夥伴 大厅 大廳 大葱 大蔥 大衣 失物 奔跑 奖励 套用 好大 如果
        妙手回春 婶婶 嬸嬸 字体 字型 存入 存档 存檔 学习 孩子 學習 守在 安静 安靜 完成 寄存 射击 射擊 小偷 尽管 工作 工作台 工作臺 工具 左右 差一点 差一點 布局 布穀鳥 布穀鳥鐘
        布谷 布谷鸟 布谷鸟钟 带来 帧率 帮你 帮忙 帶來 帽子 幫忙 应用 开始 开放 弯弯 強力 強度 强力 强度 彎彎 录像 彩旗 影格率 影片 往下 往下看 往前 往右 往左 得分 從前 從容 從沒
        從頭 復活 志愿 志愿者 志願者 忘記 忘记 快把 快滅 快灭 快累 快跑 怎么 怎么办 怎麼辦 急件 总是 总算 恢复 恢復 愛吃 愛她 愛心 戏院 成就 成績 成绩 我有 我知道 战斗 戰鬥 戲院
        房客 所有 所有人 扇子 手指 手柄 才會 打开 打扰 打擾 打敗 打败 打进 打進 打開 打鼾 扔出 扔出去 找不到 找不着 找回 找回來 找回来 技能 抓取 拉动 拉動 拉杆 拉桿 拉近 拍照
        拖鞋 招募 招式 招聘 招領 招领 拳头 拳頭 拿起 挂起来 按下 按住 按鈕 按鍵 按钮 按键 振动 损坏 捲進來 掉落 掘土 掛起來 控制器 推开 推開 提供 損毀 摸黑 撞墙 撞牆 擊敗 操控
        收穫 收获 收集 攻击 攻擊 放開 故事 敌人 散步 数据 敲开 敲鐘 敲钟 敲開 整支 整点 整點 敵人 文件 文件夹 斗篷 断开 方向 旅行 旋風 旋风 无二 无人 无法 日記 日记 时候 时间
        时间榜 易碎 显示 時間 時間榜 晃动 晃動 晚上好 晚安 晚飯 晚餐 晚餐桌 晚饭 普通 智者 暂停 暖和 暫停 曲調 曲调 月亮 月牙 月牙形 有人 有所 朋友 服装 服裝 木偶 未能 未选 未選
        本关 本場 本机 本機 本色 本該 本该 本關 机器 条款 東西 松开 松手 林間 果园 果園 果籽 标签 标题 树枝 树根 树篱 样子 栽培 條款 梦游者 检查 检查点 楼下 榅桲 榲桲 樂隊 樓下
        標籤 標題 樣子 樹枝 樹根 樹籬 機器 檢查 檢查點 次数 次數 欢迎 歡迎 正在 母雞 母鸡 毒蘑菇 水管 永久 永远 永遠 求購 求购 決定 沉重 泳客 流暢 流畅 海報 海报 消失 清空 清静
        清靜 減半 温室 游戏 游玩 準備 溫室 滑翔 滑鼠 滚出来 滚烫 滚过去 满座 滾出來 滾燙 滾過去 滿座 演出 演完 火焰 灯光 灯泡 灯火 灯笼 灯蛾 点亮 热身 無二 無人 無法 照片 煮汤
        煮湯 熄灯 熄燈 熱身 燈光 燈泡 燈火 燈籠 燈蛾 爬上去 爱她 爱心 牛角 特大 独一 猎犬 猛击 猛擊 獎勵 獨一 獲取 獵犬 玩家 玫瑰花 现在 玻璃 現在 瓜子 生命 生悶氣 生火 生長
        生长 生闷气 用心 用途 甩掉 甲虫 甲蟲 电脑 画质 画面 留在 畫質 畫面 登场 登場 發現 發脾氣 盆栽 目标 目標 直接 看得見 看得见 看看 眼力 眼睛 睡帽 瞄准 瞄準 石头 石頭 磁盘
        磁碟 离开 秘密 移动 移動 空地 空格 空白鍵 空閒 空闲 穿堂 穿堂風 穿堂风 穿墙 窑炉 窑门 窗口 窗外 窯爐 窯門 站在 站票 等待 等級 等级 简单 範圍 簡單 紅彩旗 細看 絕技 絲綢
        綠葉 縮放 總是 總算 繞不開 繞道 繼續 红彩旗 细看 绕不开 绕道 绝技 继续 绿叶 缩放 老爷 老爹 老爺 耗电 耗電 肚子 胃口 能量 脚步 自动 自動 自己 舉起來 舞者 色調 色调 花园
        花圃 花園 花瓣 花盆 花盆人 花苞 苍白 英雄 苹果 范围 茶杯 草地 荚果 获取 菜单 落下 葉子 蒲公英 蒼白 薄荷叶 薄荷葉 薯泥 蘋果 蘑菇 蚯蚓 蛛網 蛛网 蜂巢 蜂蜜 蜈蚣 蜗牛 蝸牛
        螢幕 衝刺 衝過去 衣服 表演 袖子 被子 装不下 装扮 裙边 裙邊 裝不下 裝扮 裡面 製作 要求 視窗 觀眾 观众 角落 解析度 解鎖 解锁 触屏 觸控 評級 試穿 語言 說不定 請勿 謝幕 謝謝
        謝謝你 變弱 變成 评级 试穿 语言 说不定 请勿 谢幕 谢谢 豆荚 豆莢 買下 資料 資料夾 購買 购买 走路 起來 起来 起点 起點 跃起 跳起來 跳起来 跳跃 跳躍 跳过去 跳過去 踏板 蹬墙
        蹬牆 躍起 身手 身輕如羽 身轻如羽 身边 身邊 軟體 較新 較舊 輕如 软件 轻如 较新 较旧 边框 过去 近路 返回 还原 还是 进来 连击 连接 退件 退出 退格 逃跑 选择 选项 透明 連擊
        連線 進來 遊戲 遊玩 過去 遮住 選單 選擇 選項 邀請 邀请 還原 還是 還沒有 邊框 那時候 部分 里面 重來 重击 重擊 重新 重新來過 重新来过 重来 金灯泡 金燈泡 釣魚 釣魚人 鈴鐺
        錄影 錢袋 鍵盤 鏡頭 鑰匙 钓鱼 钓鱼人 钥匙 钱袋 铃铛 键盘 镜头 長手指 長長的 长手指 长长 門衛 閃開 開啟 開始 開放 閣樓 關卡 關閉 门卫 闪开 阁楼 降临 降低 降臨 雙指 離開
        雲端 電腦 需要 震動 面包师 靴子 鞋子 鞠躬 音乐 音效 音樂 頁面 預設 顛倒 顯示 顯身手 页面 颠倒 風暴 飄起來 风暴 飘起来 飛刀 飛絮 飛蛾 飞刀 飞絮 飞蛾 養顏 餐桌 餘燼 首次
        首演 馱你 驮你 骑上去 高手 鬆手 鳥窩 鴨子 鸟窝 鸭子 麵包 麵包師 麻袋 黃昏 黄昏 黏土 黑暗 默认 點亮 鼠标
        """.Split([' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries)];

    /// Returns the text with a mark between letters that must stay on one line.
    public static string WithUnbrokenWords(string text)
    {
        var joined = new StringBuilder();
        bool leads = false;
        for (int at = 0, length; at < text.Length; at += length)
        {
            length = LengthOfWord(text, at);
            if (leads && IsChinese(text[at]) || length == 1 && Follow.Contains(text[at])) joined.Append(Joiner);
            for (int i = 0; i < length; i++) joined.Append(i > 0 ? Joiner.ToString() : "").Append(text[at + i]);
            leads = length == 1 && PrefixCharacters.Contains(text[at]);
        }
        return joined.ToString();
    }

    static int LengthOfWord(string text, int at)
    {
        for (int length = Math.Min(MaxWordLength, text.Length - at); length > 1; length--)
            if (words.Contains(text.Substring(at, length))) return length;
        return 1;
    }

    static bool IsChinese(char letter) => letter is >= '\u4e00' and <= '\u9fff';
}
